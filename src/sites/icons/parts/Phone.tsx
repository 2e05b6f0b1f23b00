// Made by scripts/drawings.mjs from assets/drawings/parts/Phone.svg: change it there.
import { Ellipse, Path, Rect } from 'react-native-svg';

/**
 * Draws a phone with an empty screen above a ground shadow. The screen is inset 12 units on each
 * side: x 84 to 96, and y 30 to 42.
 */
export const Phone = () => (
  <>
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <Rect x={84} y={30} width={152} height={256} rx={28} fill="#042615" />
    <Rect x={96} y={42} width={128} height={232} rx={17} fill="#fff" />
    <Path stroke="#042615" strokeWidth={8} strokeLinecap="round" d="M148 53H172" />
  </>
);
