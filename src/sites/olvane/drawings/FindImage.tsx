import { Circle, ClipPath, Ellipse, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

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
    <ClipPath id="olvaneFindImage_svg__a">
      <Circle cx={152} cy={148} r={96} />
    </ClipPath>
    <Path stroke="#042615" strokeLinecap="round" strokeWidth={26} d="m226 222 44 46" />
    <Path stroke="#ffe500" strokeWidth={26} d="m230 226 10 10.5" />
    <Circle cx={152} cy={148} r={96} fill="#fff" />
    <G clipPath="url(#olvaneFindImage_svg__a)">
      <G transform="translate(152 154)scale(1.28)">
        <Path fill="#042615" d="M-34-30C-66-10-66 50-58 90H58c8-40 8-100-24-120Z" />
        <Path
          fill="#8a6508"
          d="M-30 0h60l18 90h-96ZM-30-36c-10-16-8-32 0-38 10 6 16 18 18 32Zm60 0c10-16 8-32 0-38-10 6-16 18-18 32Z"
        />
        <Path
          fill="#fadddc"
          d="M-27-44c-5-10-4-18-2-22 6 6 9 14 10 22Zm54 0c5-10 4-18 2-22-6 6-9 14-10 22Z"
        />
        <Path
          fill="#8a6508"
          d="M-36-24c0-20 16-28 36-28s36 8 36 28-9 38-8 58c1 18-12 26-28 26s-29-8-28-26c1-20-8-38-8-58"
        />
        <Path fill="#fff" d="M-8-40c-2 26-2 46-12 66-5 12-6 34 20 34s25-22 20-34C10 6 10-14 8-40Z" />
        <Path
          fill="#042615"
          d="M-18-50c6-16 30-16 36 0-2 16-8 28-16 38q-6-9-6-18c-4 4-8 6-13 6-3-8-3-18-1-26"
        />
        <Circle cx={-25} cy={-12} r={5.5} fill="#042615" />
        <Circle cx={25} cy={-12} r={5.5} fill="#042615" />
        <Circle cx={-23.4} cy={-14} r={1.7} fill="#fff" />
        <Circle cx={26.6} cy={-14} r={1.7} fill="#fff" />
        <Ellipse cx={-10} cy={38} fill="#042615" rx={3.6} ry={5} transform="rotate(18 -10 38)" />
        <Ellipse cx={10} cy={38} fill="#042615" rx={3.6} ry={5} transform="rotate(-18 10 38)" />
        <Path fill="none" stroke="#042615" strokeLinecap="round" strokeWidth={3} d="M-9 50c5 4 13 4 18 0" />
      </G>
    </G>
    <Circle cx={152} cy={148} r={96} fill="none" stroke="#0a6638" strokeWidth={18} />
    <Path fill="none" stroke="#3dcc85" strokeLinecap="round" strokeWidth={6} d="M72 118a86 86 0 0 1 28-39" />
  </Canvas>
);
