// Made by scripts/drawings.mjs from assets/drawings/shared/PhoneNumberVerificationStep2.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { CatHead } from '@/sites/icons/parts/CatHead';
import { Phone } from '@/sites/icons/parts/Phone';

/**
 * Paints a cat on a phone with a yellow message bubble across it. The bubble spans x 50 to 270 and
 * is painted after the phone and cat, so it covers both where they overlap. Its four dots are
 * 0.1-unit lines rounded by the stroke caps, 44 apart and centred on 160.
 */
export const PhoneNumberVerificationStep2 = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={140} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Phone />
    <Path fill="#042615" d="M108 274C108 248 128 230 160 230S212 248 212 274Z" />
    <G transform="translate(160 204) scale(1.16)">
      <CatHead />
    </G>
    <Path
      fill="#ffe500"
      d="M76 66H244A26 26 0 0 1 270 92V100A26 26 0 0 1 244 126H236L218 142C214 146 209 144 209 138V126H76A26 26 0 0 1 50 100V92A26 26 0 0 1 76 66Z"
    />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={16}
      strokeLinecap="round"
      d="M94 96H94.1M138 96H138.1M182 96H182.1M226 96H226.1"
    />
  </Canvas>
);
