// Made by scripts/drawings.mjs from assets/drawings/parts/Shackle.svg: change it there.
import { Ellipse, Path } from 'react-native-svg';

export const Shackle = () => (
  <>
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <Path fill="none" stroke="#b0a082" strokeWidth={20} d="M92 176V108A68 68 0 0 1 228 108V176" />
  </>
);
