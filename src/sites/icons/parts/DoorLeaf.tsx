// Made by scripts/drawings.mjs from assets/drawings/parts/DoorLeaf.svg: change it there.
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Heart } from '@/sites/icons/parts/Heart';
import { Sprig } from '@/sites/icons/parts/Sprig';

/**
 * Draws the open door, its posts, the step, a sprig and a heart. The posts match the sides of
 * Doorway's frame, x 78 to 92 and 216 to 230. Heart has no fill of its own and takes the group's
 * green, while Sprig brings its colours.
 */
export const DoorLeaf = () => (
  <>
    <Path fill="#0a6638" d="M78 122H92V284H78ZM216 122H230V284H216Z" />
    <Path
      fill="#074e2a"
      d="M230 284V122C231 92 244 62 258 56 274 62 286 96 286 126V292C286 296 283 298 279 297Z"
    />
    <Circle cx={274} cy={196} r={6} fill="#ffe500" />
    <Rect x={66} y={281} width={164} height={12} rx={6} fill="#b0a082" />
    <G transform="translate(44 284) rotate(-8) scale(1.1)">
      <Sprig />
    </G>
    <G fill="#0a6638" transform="translate(50 104) rotate(-12) scale(1.1)">
      <Heart />
    </G>
  </>
);
