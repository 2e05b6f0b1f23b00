// Made by scripts/drawings.mjs from assets/drawings/parts/Heart.svg: change it there.
import { Path } from 'react-native-svg';

export const Heart = () => (
  <>
    <Path d="M0 12C-16 2-14-12-6-12-2-12 0-9 0-7 0-9 2-12 6-12 14-12 16 2 0 12Z" />
  </>
);
