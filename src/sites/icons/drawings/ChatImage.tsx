import { Circle, ClipPath, Ellipse, G, Path } from 'react-native-svg';
import { Canvas } from '../Canvas';
import type { DrawingProps } from '../Drawing';

export const ChatImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <ClipPath id="ChatImage_svg__a">
      <Path d="M0 0h320v190H0Z" />
    </ClipPath>
    <ClipPath id="ChatImage_svg__b">
      <Path d="M0 0h320v266H0Z" />
    </ClipPath>
    <Path
      fill="#0a6638"
      d="M62 40h128a38 38 0 0 1 38 38v74a38 38 0 0 1-38 38H92l-40 32c-5 4-10 1-9-5l5-30a38 38 0 0 1-24-35V78a38 38 0 0 1 38-38"
    />
    <G clipPath="url(#ChatImage_svg__a)">
      <G transform="translate(112 126)scale(1.12)">
        <Ellipse cy={64} fill="#e1b878" rx={52} ry={34} />
        <Path fill="#e1b878" d="M-40-4c-2-36 18-46 40-46S42-40 40-4c0 30-16 50-40 50S-40 26-40-4" />
        <Path
          fill="#fff"
          d="M-7-49C-8-26-27-6-27 16c0 20 14 30 27 30s27-10 27-30C27-6 8-26 7-49c-5-1-9-1-14 0"
        />
        <Path
          fill="#8a6508"
          d="M-27-43c-25-7-41 19-36 51 3 21 21 20 25 0 3-20 8-32 11-51M27-43c25-7 41 19 36 51-3 21-21 20-25 0-3-20-8-32-11-51"
        />
        <Circle cx={-21} cy={-6} r={5.5} fill="#042615" />
        <Circle cx={21} cy={-6} r={5.5} fill="#042615" />
        <Circle cx={-19.4} cy={-8} r={1.7} fill="#fff" />
        <Circle cx={22.6} cy={-8} r={1.7} fill="#fff" />
        <Path fill="#042615" d="M-11 10c0-6 5-7 11-7s11 1 11 7c0 7-7 11-11 11s-11-4-11-11" />
        <Path
          fill="none"
          stroke="#042615"
          strokeLinecap="round"
          strokeWidth={3}
          d="M0 20v6m-12 1c1 7 10 7 12-1 2 8 11 8 12 1"
        />
      </G>
    </G>
    <Path
      fill="#ffe500"
      d="M196 154h76a34 34 0 0 1 34 34v44a34 34 0 0 1-22 32l5 25c1 6-4 9-9 5l-34-28h-50a34 34 0 0 1-34-34v-44a34 34 0 0 1 34-34"
    />
    <G clipPath="url(#ChatImage_svg__b)">
      <G transform="matrix(.94 0 0 .94 234 220)">
        <Ellipse cy={58} fill="#042615" rx={46} ry={28} />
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
    </G>
    <Path
      fill="#0a6638"
      d="M258.881 98.672c-16.964-16.385-10.88-32.983-1.098-30.904 4.89 1.04 6.556 5.228 6.036 7.673.52-2.445 3.745-5.593 8.636-4.554 9.781 2.08 8.588 19.717-13.574 27.785"
    />
    <Path
      fill="#3dcc85"
      d="M291.459 124.272c-12.246-4.948-12.569-14.843-7.054-15.815 2.758-.486 4.501 1.339 4.744 2.717-.243-1.378.771-3.69 3.529-4.176 5.514-.972 8.595 8.436-1.22 17.274"
    />
    <G fill="#3dcc85" transform="rotate(-16 983.344 -130.269)scale(.8)">
      <Ellipse cy={8} rx={13} ry={10.5} />
      <Ellipse cx={-15} cy={-5} rx={5} ry={6.6} transform="rotate(-20 -15 -5)" />
      <Ellipse cx={-5.6} cy={-13} rx={5} ry={7} />
      <Ellipse cx={5.6} cy={-13} rx={5} ry={7} />
      <Ellipse cx={15} cy={-5} rx={5} ry={6.6} transform="rotate(20 15 -5)" />
    </G>
  </Canvas>
);
