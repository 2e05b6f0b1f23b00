// Made by scripts/drawings.mjs from assets/drawings/parts/Paw.svg: change it there.
import { Path, Rect } from 'react-native-svg';

export const Paw = () => (
  <>
    <Rect x={-13} y={-20} width={26} height={34} rx={13} />
    <Path fill="#fff" d="M-13-2H13V1A13 13 0 0 1-13 1Z" />
    <Path stroke="#042615" strokeWidth={2.4} strokeLinecap="round" d="M-4 5V10M4 5V10" />
  </>
);
