// Made by scripts/drawings.mjs from assets/drawings/olvane/ConfirmCollectionImage.svg: change it there.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { Heart } from '@/sites/icons/parts/Heart';
import { HorseHead } from '@/sites/icons/parts/HorseHead';
import { Tick } from '@/sites/icons/parts/Tick';

export const ConfirmCollectionImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={216} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <Path stroke="#042615" strokeWidth={10} strokeLinecap="round" d="M262 254H292" />
    <Path
      fill="#0a6638"
      d="M96 56H224A44 44 0 0 1 268 100V250A14 14 0 0 1 254 264H66A14 14 0 0 1 52 250V100A44 44 0 0 1 96 56Z"
    />
    <Path fill="#fff" d="M84 200V126A44 44 0 0 1 128 82H192A44 44 0 0 1 236 126V200Z" />
    <Path fill="#042615" d="M108 200C102 156 106 122 128 104H192C214 122 218 156 212 200Z" />
    <Path fill="#8a6508" d="M118 200 126 130H194L202 200Z" />
    <Rect x={70} y={196} width={180} height={16} rx={8} fill="#074e2a" />
    <G fill="#8a6508" transform="translate(160 148) scale(1.04)">
      <HorseHead />
    </G>
    <Path fill="none" stroke="#3dcc85" strokeWidth={8} strokeLinecap="round" d="M84 232H122M198 232H236" />
    <Circle cx={160} cy={260} r={30} fill="#042615" />
    <Circle cx={160} cy={260} r={11} fill="#b0a082" />
    <G transform="translate(262 74)">
      <Tick />
    </G>
    <G fill="#0a6638" transform="translate(38 96) rotate(-12)">
      <Heart />
    </G>
  </Canvas>
);
