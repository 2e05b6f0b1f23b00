import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from '../Canvas';
import type { DrawingProps } from '../Drawing';

export const EmptyBox = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#f5f3f0" />
    <Ellipse cx={160} cy={284} fill="#042615" opacity={0.1} rx={112} ry={9} />
    <Path fill="#8a6508" d="M70 160h180v36H70Z" />
    <Path
      fill="none"
      stroke="#042615"
      strokeLinecap="round"
      strokeWidth={15}
      d="M222 168c2-30 28-30 26-56-1-12-12-14-16-6"
    />
    <G transform="translate(146 134)scale(1.22)">
      <Path fill="#042615" d="m-42-8-2-42c0-6 6-8 10-4l22 17h24l22-17c4-4 10-2 10 4L42-8Z" />
      <Path fill="#fadddc" d="m-36-30-1-14 12 9Zm72 0 1-14-12 9Z" />
      <Path fill="#042615" d="M-46 4c0-28 20-44 46-44S46-24 46 4 24 42 0 42-46 32-46 4" />
      <Path fill="#fff" d="M0 6c10 0 24 6 24 19 0 12-12 17-24 17s-24-5-24-17C-24 12-10 6 0 6" />
      <Circle cx={-20} cy={-4} r={9} fill="#ffe500" />
      <Circle cx={20} cy={-4} r={9} fill="#ffe500" />
      <Ellipse cx={-20} cy={-4} fill="#042615" rx={3.6} ry={7} />
      <Ellipse cx={20} cy={-4} fill="#042615" rx={3.6} ry={7} />
      <Path fill="#8a6508" d="M-6 12H6c1 4-4 7-6 7s-7-3-6-7" />
      <Path
        fill="none"
        stroke="#042615"
        strokeLinecap="round"
        strokeWidth={2.6}
        d="M0 18v4m-9 1c1 6 8 5 9-1 1 6 8 7 9 1"
      />
    </G>
    <Path fill="#e1b878" d="M70 176h180v92a14 14 0 0 1-14 14H84a14 14 0 0 1-14-14Z" />
    <Path fill="#b0a082" d="M160 176h90v92a14 14 0 0 1-14 14h-76Z" opacity={0.55} />
    <Path fill="#e1b878" d="m70 176-30 28c-3 3-1 8 3 8h107l10-36Z" />
    <Path fill="#fff" d="m70 176-30 28c-3 3-1 8 3 8h107l10-36Z" opacity={0.32} />
    <Path fill="#e1b878" d="m250 176 30 28c3 3 1 8-3 8H170l-10-36Z" />
    <Path fill="#fff" d="m250 176 30 28c3 3 1 8-3 8H170l-10-36Z" opacity={0.12} />
    <G transform="rotate(4 -2523.263 1636.358)scale(1.05)">
      <Rect width={26} height={34} x={-13} y={-20} fill="#042615" rx={13} />
      <Path fill="#fff" d="M-13-2h26v3a13 13 0 0 1-26 0Z" />
      <Path stroke="#042615" strokeLinecap="round" strokeWidth={2.4} d="M-4 5v5m8-5v5" />
    </G>
    <G transform="rotate(-4 2669.263 -2544.535)scale(1.05)">
      <Rect width={26} height={34} x={-13} y={-20} fill="#042615" rx={13} />
      <Path fill="#fff" d="M-13-2h26v3a13 13 0 0 1-26 0Z" />
      <Path stroke="#042615" strokeLinecap="round" strokeWidth={2.4} d="M-4 5v5m8-5v5" />
    </G>
    <G fill="#8a6508" transform="rotate(-8 1829.283 -676.837)scale(.82)">
      <Ellipse cy={8} rx={13} ry={10.5} />
      <Ellipse cx={-15} cy={-5} rx={5} ry={6.6} transform="rotate(-20 -15 -5)" />
      <Ellipse cx={-5.6} cy={-13} rx={5} ry={7} />
      <Ellipse cx={5.6} cy={-13} rx={5} ry={7} />
      <Ellipse cx={15} cy={-5} rx={5} ry={6.6} transform="rotate(20 15 -5)" />
    </G>
  </Canvas>
);
