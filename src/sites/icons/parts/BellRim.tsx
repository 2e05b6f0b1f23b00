// Made by scripts/drawings.mjs from assets/drawings/parts/BellRim.svg: change it there.
import { Circle, Path, Rect } from 'react-native-svg';

/**
 * Draws the bell's lower bar, a sound line on each side and a badge with a 1. The bar spans y 230
 * to 258, across the y 244 where Bell's outline ends, so the two need matching coordinates.
 */
export const BellRim = () => (
  <>
    <Rect x={50} y={230} width={220} height={28} rx={14} fill="#074e2a" />
    <Path
      fill="none"
      stroke="#3dcc85"
      strokeWidth={8}
      strokeLinecap="round"
      d="M58 92C48 104 42 118 40 134M262 92C272 104 278 118 280 134"
    />
    <Circle cx={238} cy={76} r={27} fill="#ffe500" />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={7}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M232 68 240 62V90"
    />
  </>
);
