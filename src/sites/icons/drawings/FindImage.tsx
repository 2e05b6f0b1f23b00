import { Circle, ClipPath, Ellipse, G, Path } from 'react-native-svg';
import { Canvas } from '../Canvas';
import type { DrawingProps } from '../Drawing';

export const FindImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Path
      fill="none"
      stroke="#3dcc85"
      strokeLinecap="round"
      strokeWidth={5.25}
      d="M52 284c-4.366-20.541-5.805-37.41-3.136-55.153"
    />
    <Path
      fill="#3dcc85"
      d="M49.251 260.968c-15.996 5.547-26.395-2.977-29.015-15.302 13.942-5.11 25.959.923 29.015 15.302m-.565-12.761c14.815-1.002 22.903-13.456 20.283-25.78-14.815 1.002-23.34 11.401-20.283 25.78"
    />
    <Path
      fill="#0a6638"
      d="M273.387 180.48c-11.795-12.217-7-24.007-.014-22.266 3.493.871 4.587 3.927 4.151 5.673.436-1.746 2.835-3.93 6.328-3.06 6.986 1.742 5.685 14.403-10.465 19.652"
    />
    <G fill="#3dcc85" transform="rotate(16 -101.807 979.344)scale(.8)">
      <Ellipse cy={8} rx={13} ry={10.5} />
      <Ellipse cx={-15} cy={-5} rx={5} ry={6.6} transform="rotate(-20 -15 -5)" />
      <Ellipse cx={-5.6} cy={-13} rx={5} ry={7} />
      <Ellipse cx={5.6} cy={-13} rx={5} ry={7} />
      <Ellipse cx={15} cy={-5} rx={5} ry={6.6} transform="rotate(20 15 -5)" />
    </G>
    <ClipPath id="FindImage_svg__a">
      <Circle cx={152} cy={148} r={96} />
    </ClipPath>
    <Path stroke="#042615" strokeLinecap="round" strokeWidth={26} d="m226 222 44 46" />
    <Path stroke="#ffe500" strokeWidth={26} d="m230 226 10 10.5" />
    <Circle cx={152} cy={148} r={96} fill="#fff" />
    <G clipPath="url(#FindImage_svg__a)">
      <G transform="matrix(1.5 0 0 1.5 152 160)">
        <Ellipse cy={66} fill="#e1b878" rx={62} ry={34} />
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
    <Circle cx={152} cy={148} r={96} fill="none" stroke="#0a6638" strokeWidth={18} />
    <Path fill="none" stroke="#3dcc85" strokeLinecap="round" strokeWidth={6} d="M72 118a86 86 0 0 1 28-39" />
  </Canvas>
);
