// Made by scripts/drawings.mjs from assets/drawings/parts/Bell.svg: change it there.
import { Circle, Path } from 'react-native-svg';

/**
 * Draws a bell centred on x = 160. The white face sits inside the green shape and leaves a border
 * about 17 units wide, as between x 84 and 101.
 */
export const Bell = () => (
  <>
    <Circle cx={160} cy={44} r={13} fill="none" stroke="#0a6638" strokeWidth={10} />
    <Circle cx={160} cy={266} r={22} fill="#ffe500" />
    <Path fill="#0a6638" d="M66 244C82 226 84 200 84 138A76 84 0 0 1 236 138C236 200 238 226 254 244Z" />
    <Path fill="#fff" d="M94 244C100 220 101 196 101 140A59 68 0 0 1 219 140C219 196 220 220 226 244Z" />
  </>
);
