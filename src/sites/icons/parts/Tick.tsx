// Made by scripts/drawings.mjs from assets/drawings/parts/Tick.svg: change it there.
import { Circle, Path } from 'react-native-svg';

export const Tick = () => (
  <>
    <Circle r={30} fill="#ffe500" />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={8}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M-13 1-4 10 14-9"
    />
  </>
);
