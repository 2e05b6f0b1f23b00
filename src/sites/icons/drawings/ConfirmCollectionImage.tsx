// Made by scripts/drawings.mjs from assets/drawings/shared/ConfirmCollectionImage.svg: change it there.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { CatHead } from '@/sites/icons/parts/CatHead';
import { Heart } from '@/sites/icons/parts/Heart';
import { Tick } from '@/sites/icons/parts/Tick';

/**
 * The handle is stroked with no fill, since its open path would otherwise be filled in. It ends at
 * y 96, four units below the top of the body at 92, so the body painted next hides the ends. In
 * the same way the dark bar starts at 248 and covers the lower edges of the opening and the cat at
 * 252. Keep these overlaps when moving a shape, or gaps will show.
 */
export const ConfirmCollectionImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={216} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={14}
      strokeLinejoin="round"
      d="M116 96V76A14 14 0 0 1 130 62H190A14 14 0 0 1 204 76V96"
    />
    <Path
      fill="#0a6638"
      d="M92 92H228A38 38 0 0 1 266 130V266A20 20 0 0 1 246 286H74A20 20 0 0 1 54 266V130A38 38 0 0 1 92 92Z"
    />
    <Path fill="#fff" d="M82 252V180A78 66 0 0 1 238 180V252Z" />
    <Path fill="#042615" d="M106 252C106 228 126 212 160 212S214 228 214 252Z" />
    <G transform="translate(160 190) scale(1.12)">
      <CatHead />
    </G>
    <Rect x={70} y={248} width={180} height={18} rx={9} fill="#074e2a" />
    <G transform="translate(256 102)">
      <Tick />
    </G>
    <G fill="#0a6638" transform="translate(44 92) rotate(-12)">
      <Heart />
    </G>
  </Canvas>
);
