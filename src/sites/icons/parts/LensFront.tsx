// Made by scripts/drawings.mjs from assets/drawings/parts/LensFront.svg: change it there.
import { Circle, Path } from 'react-native-svg';

export const LensFront = () => (
  <>
    <Circle cx={152} cy={148} r={96} fill="none" stroke="#0a6638" strokeWidth={18} />
    <Path fill="none" stroke="#3dcc85" strokeWidth={6} strokeLinecap="round" d="M72 118A86 86 0 0 1 100 79" />
  </>
);
