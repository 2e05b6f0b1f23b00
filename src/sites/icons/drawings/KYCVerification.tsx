// Made by scripts/drawings.mjs from assets/drawings/shared/KYCVerification.svg: change it there.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { CatHead } from '@/sites/icons/parts/CatHead';

/**
 * Paints an identity card on a strap, with a cat as the photo and a blue seal bearing a tick. The
 * strap is painted first because it runs down to y 96 while the card starts at 82, so its end is
 * tucked behind. The cat is centred in the photo box at 76 + 50 = 126, and its body stops at the
 * box's bottom, 140 + 122 = 262. The seal comes near the end, as it overlaps the card's right edge
 * at 268.
 */
export const KYCVerification = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={160} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <Path fill="#074e2a" d="M136 24H184L176 96H144Z" />
    <Rect x={52} y={82} width={216} height={204} rx={24} fill="#0a6638" />
    <Path fill="#fff" d="M64 126H256V262A12 12 0 0 1 244 274H76A12 12 0 0 1 64 262Z" />
    <Rect x={134} y={96} width={52} height={16} rx={8} fill="#042615" />
    <Rect x={76} y={140} width={100} height={122} rx={12} fill="#ccffe5" />
    <Path fill="#042615" d="M90 262C90 242 102 230 126 230S162 242 162 262Z" />
    <G transform="translate(126 206) scale(.86)">
      <CatHead />
    </G>
    <Path stroke="#b0a082" strokeWidth={11} strokeLinecap="round" d="M198 164H244M198 192H232" />
    <Path
      fill="#0d71a8"
      d="M238 206C246 198 260 204 261 215 272 216 278 230 270 238 278 246 272 260 261 261 260 272 246 278 238 270 230 278 216 272 215 261 204 260 198 246 206 238 198 230 204 216 215 215 216 204 230 198 238 206Z"
    />
    <Path
      fill="none"
      stroke="#fff"
      strokeWidth={8}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M225 239 234 248 252 229"
    />
  </Canvas>
);
