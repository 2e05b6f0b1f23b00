// Made by scripts/drawings.mjs from assets/drawings/shared/PhoneNumberVerificationStep3.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Heart } from '@/sites/icons/parts/Heart';
import { Phone } from '@/sites/icons/parts/Phone';
import { RabbitHead } from '@/sites/icons/parts/RabbitHead';
import { Tick } from '@/sites/icons/parts/Tick';

/**
 * Paints a rabbit on a phone with a tick at the upper right and a heart on each side. The tick is
 * painted after the phone and rabbit so that neither can cover it. Its group sets no fill, whereas
 * each heart's group does, which lets the same part appear in two greens and sizes.
 */
export const PhoneNumberVerificationStep3 = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={140} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Phone />
    <Path fill="#b0a082" d="M104 274C104 248 126 232 160 232S216 248 216 274Z" />
    <G transform="translate(160 200) scale(1.14)">
      <RabbitHead />
    </G>
    <G transform="translate(238 92) scale(1.2)">
      <Tick />
    </G>
    <G fill="#0a6638" transform="translate(54 116) rotate(-12) scale(1.1)">
      <Heart />
    </G>
    <G fill="#3dcc85" transform="translate(270 164) rotate(12) scale(.8)">
      <Heart />
    </G>
  </Canvas>
);
