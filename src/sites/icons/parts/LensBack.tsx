// Made by scripts/drawings.mjs from assets/drawings/parts/LensBack.svg: change it there.
import { Circle, Path } from 'react-native-svg';

export const LensBack = () => (
  <>
    <Path stroke="#042615" strokeWidth={26} strokeLinecap="round" d="M226 222 270 268" />
    <Path stroke="#ffe500" strokeWidth={26} d="M230 226 240 236.5" />
    <Circle cx={152} cy={148} r={96} fill="#fff" />
  </>
);
