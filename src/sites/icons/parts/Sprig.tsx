// Made by scripts/drawings.mjs from assets/drawings/parts/Sprig.svg: change it there.
import { Path } from 'react-native-svg';

export const Sprig = () => (
  <>
    <Path fill="none" stroke="#3dcc85" strokeWidth={5} strokeLinecap="round" d="M0 0C0-20 2-36 8-52" />
    <Path
      fill="#3dcc85"
      d="M2-22C-14-20-22-30-22-42-8-44 2-36 2-22ZM4-34C18-32 28-42 28-54 14-56 4-48 4-34Z"
    />
  </>
);
