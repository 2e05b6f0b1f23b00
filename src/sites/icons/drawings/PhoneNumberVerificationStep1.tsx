// Made by scripts/drawings.mjs from assets/drawings/shared/PhoneNumberVerificationStep1.svg: change it there.
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';
import { Phone } from '@/sites/icons/parts/Phone';

export const PhoneNumberVerificationStep1 = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={140} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Phone />
    <Rect x={108} y={76} width={104} height={34} rx={17} fill="#ccffe5" />
    <Path
      fill="none"
      stroke="#0a6638"
      strokeWidth={10}
      strokeLinecap="round"
      d="M126 93H126.1M143 93H143.1M160 93H160.1M177 93H177.1M194 93H194.1"
    />
    <Path
      fill="#e1b878"
      d="M98 252C102 232 126 222 160 222S218 232 222 252V257A17 17 0 0 1 207 274H113A17 17 0 0 1 96 257Z"
    />
    <G transform="translate(160 188) scale(.94)">
      <DogHead />
    </G>
    <Path
      fill="none"
      stroke="#3dcc85"
      strokeWidth={9}
      strokeLinecap="round"
      d="M258 92C270 110 270 134 258 152M62 92C50 110 50 134 62 152"
    />
  </Canvas>
);
