// Made by scripts/drawings.mjs from assets/drawings/parts/BubbleYellow.svg: change it there.
import { Path } from 'react-native-svg';

export const BubbleYellow = () => (
  <>
    <Path
      fill="#ffe500"
      d="M196 154H272A34 34 0 0 1 306 188V232A34 34 0 0 1 284 264L289 289C290 295 285 298 280 294L246 266H196A34 34 0 0 1 162 232V188A34 34 0 0 1 196 154Z"
    />
  </>
);
