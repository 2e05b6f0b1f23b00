// Made by scripts/drawings.mjs from assets/drawings/parts/Padlock.svg: change it there.
import { Circle, Path, Rect } from 'react-native-svg';

/**
 * Draws a padlock's body and keyhole. The shade repeats the body's 28-unit corner radius to keep
 * the right edge flush. Shackle's legs reach y 176, 16 units below this body's top.
 */
export const Padlock = () => (
  <>
    <Rect x={72} y={160} width={176} height={124} rx={28} fill="#0a6638" />
    <Path fill="#074e2a" d="M160 160H220A28 28 0 0 1 248 188V256A28 28 0 0 1 220 284H160Z" />
    <Circle cx={160} cy={215} r={17} fill="#ffe500" />
    <Path stroke="#ffe500" strokeWidth={13} strokeLinecap="round" d="M160 220V249" />
  </>
);
