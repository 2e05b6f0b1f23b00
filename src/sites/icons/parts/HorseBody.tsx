// Made by scripts/drawings.mjs from assets/drawings/parts/HorseBody.svg: change it there.
import { Path } from 'react-native-svg';

export const HorseBody = () => (
  <>
    <Path fill="#042615" d="M-34-30C-66-10-66 50-58 90H58C66 50 66-10 34-30Z" />
    <Path d="M-30 0H30L48 90H-48Z" />
  </>
);
