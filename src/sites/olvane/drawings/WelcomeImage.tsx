// Made by scripts/drawings.mjs from assets/drawings/olvane/WelcomeImage.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DoorLeaf } from '@/sites/icons/parts/DoorLeaf';
import { Doorway } from '@/sites/icons/parts/Doorway';
import { HorseHead } from '@/sites/icons/parts/HorseHead';

export const WelcomeImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Doorway />
    <Path fill="#042615" d="M104 250C98 180 102 130 124 106H184C206 130 210 180 204 250Z" />
    <Path fill="#8a6508" d="M114 250 122 150H186L194 250Z" />
    <G fill="#8a6508" transform="translate(154 148) scale(1.1)">
      <HorseHead />
    </G>
    <Path fill="#0a6638" d="M92 218H216V284H92Z" />
    <Path
      fill="none"
      stroke="#3dcc85"
      strokeWidth={7}
      strokeLinecap="round"
      d="M104 230 204 272M204 230 104 272"
    />
    <Path fill="#074e2a" d="M92 214H216V224H92Z" />
    <DoorLeaf />
  </Canvas>
);
