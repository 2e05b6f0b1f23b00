// Made by scripts/drawings.mjs from assets/drawings/shared/PickUpDateImage.svg: change it there.
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';
import { DogHead } from '@/sites/icons/parts/DogHead';
import { Heart } from '@/sites/icons/parts/Heart';
import { Paw } from '@/sites/icons/parts/Paw';
import { Sprig } from '@/sites/icons/parts/Sprig';

/**
 * Paints a dog looking over a calendar that has one day marked with a heart. The head is painted
 * before the calendar, which covers its lower part, and the paws come later to hang over the top
 * edge at y 128. The day dots are 0.1-unit lines with round 16-unit caps, in columns 34 apart. The
 * second and third rows leave out the dots that the yellow circle would cover: it spans x 171 to
 * 233, and the nearest dot, at 160, ends at 168. Moving the circle means changing that list.
 */
export const PickUpDateImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" naturalHeight={216} {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <G transform="translate(160 82) scale(1.16)">
      <DogHead />
    </G>
    <Rect x={58} y={128} width={204} height={158} rx={22} fill="#0a6638" />
    <Path fill="#fff" d="M70 174H250V264A10 10 0 0 1 240 274H80A10 10 0 0 1 70 264Z" />
    <Path
      fill="none"
      stroke="#b0a082"
      strokeWidth={16}
      strokeLinecap="round"
      d="M92 200H92.1M126 200H126.1M160 200H160.1M194 200H194.1M228 200H228.1M92 230H92.1M126 230H126.1M92 260H92.1M126 260H126.1M160 260H160.1"
    />
    <Circle cx={202} cy={240} r={31} fill="#ffe500" />
    <G fill="#042615" transform="translate(202 241) scale(1.3)">
      <Heart />
    </G>
    <G fill="#e1b878" transform="translate(104 134) rotate(4) scale(1.1)">
      <Paw />
    </G>
    <G fill="#e1b878" transform="translate(216 134) rotate(-4) scale(1.1)">
      <Paw />
    </G>
    <G transform="translate(40 270) rotate(-12)">
      <Sprig />
    </G>
    <G fill="#0a6638" transform="translate(272 92) rotate(12)">
      <Heart />
    </G>
  </Canvas>
);
