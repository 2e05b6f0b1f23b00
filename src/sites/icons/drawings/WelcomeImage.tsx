// Made by scripts/drawings.mjs from assets/drawings/shared/WelcomeImage.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { CatHead } from '@/sites/icons/parts/CatHead';
import { DogHead } from '@/sites/icons/parts/DogHead';
import { DoorLeaf } from '@/sites/icons/parts/DoorLeaf';
import { Doorway } from '@/sites/icons/parts/Doorway';

/**
 * Draws a dog and a cat in an open doorway, and relies on paint order for depth. Doorway goes
 * behind, then the dog's body, chest, collar and head, then the cat in front of the dog. DoorLeaf
 * comes last because it paints the door posts again, covering whatever crosses them. Both door
 * parts already use this 320-unit box and need no transform.
 */
export const WelcomeImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Doorway />
    <Path fill="#e1b878" d="M134 172H186C205 206 207 245 206 284H114C113 245 115 206 134 172Z" />
    <Path fill="#fff" d="M146 180H174C181 215 177 253 160 263 143 253 139 215 146 180Z" />
    <Path fill="#0a6638" d="M131.6 177C148 189 172 189 188.4 177L191 186.4C172 199.3 148 199.3 129 186.4Z" />
    <G transform="translate(160 146) scale(.86)">
      <DogHead />
    </G>
    <Path fill="#042615" d="M102.3 249.2H149.7C161.5 264 161.5 276 161.5 284H92C92 270 94 260 102.3 249.2Z" />
    <G transform="translate(126 230) scale(.74)">
      <CatHead />
    </G>
    <DoorLeaf />
  </Canvas>
);
