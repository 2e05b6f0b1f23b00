// Made by scripts/drawings.mjs from assets/drawings/parts/Doorway.svg: change it there.
import { Ellipse, Path } from 'react-native-svg';

export const Doorway = () => (
  <>
    <Ellipse cx={160} cy={290} rx={124} ry={9} fill="#042615" opacity={0.1} />
    <Path fill="#0a6638" d="M78 284V122A76 76 0 0 1 230 122V284Z" />
    <Path fill="#ffe500" d="M92 284V124A62 62 0 0 1 216 124V284Z" />
  </>
);
