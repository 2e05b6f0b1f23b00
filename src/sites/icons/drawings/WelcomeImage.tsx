import { Circle, ClipPath, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from '../Canvas';
import type { DrawingProps } from '../Drawing';

export const WelcomeImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={290} fill="#042615" opacity={0.1} rx={124} ry={9} />
    <Path fill="#0a6638" d="M78 284V122a76 76 0 0 1 152 0v162Z" />
    <ClipPath id="WelcomeImage_svg__a">
      <Path d="M92 284V124a62 62 0 0 1 124 0v160Z" />
    </ClipPath>
    <G clipPath="url(#WelcomeImage_svg__a)">
      <Path fill="#ffe500" d="M92 284V124a62 62 0 0 1 124 0v160Z" />
      <G transform="matrix(.86 0 0 .86 160 146)">
        <Path fill="#e1b878" d="M-30 30h60c22 40 24 90 22 140H-52c-2-50 0-100 22-140" />
        <Path fill="#fff" d="M-16 40h32c8 40 4 84-16 96-20-12-24-56-16-96" />
        <Path fill="#0a6638" d="M-33 36c19 14 47 14 66 0l3 11c-22 15-50 15-72 0Z" />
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
      <G transform="matrix(.74 0 0 .74 126 230)">
        <Path
          fill="#042615"
          d="M-32 26h64c16 20 16 40 16 54h-96c0-14 0-34 16-54M-42-8l-2-42c0-6 6-8 10-4l22 17h24l22-17c4-4 10-2 10 4L42-8Z"
        />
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
    <Path fill="#074E2A" d="M230 284V122c1-30 14-60 28-66 16 6 28 40 28 70v166c0 4-3 6-7 5Z" />
    <Circle cx={274} cy={196} r={6} fill="#ffe500" />
    <Rect width={164} height={12} x={66} y={281} fill="#b0a082" rx={6} />
    <Path
      fill="none"
      stroke="#3dcc85"
      strokeLinecap="round"
      strokeWidth={5.5}
      d="M44 284c-3.062-21.786-3.333-39.52.754-57.868"
    />
    <Path
      fill="#3dcc85"
      d="M42.81 259.73c-17.122 4.627-27.367-5.04-29.204-18.112 14.944-4.322 27.061 2.861 29.205 18.111m.342-13.378c15.556.035 24.918-12.389 23.081-25.46-15.556-.036-25.224 10.21-23.08 25.46"
    />
    <Path
      fill="#0a6638"
      d="M52.744 116.912C33.242 109.812 32.192 94.29 40.8 92.46c4.304-.915 7.142 1.855 7.6 4.007-.458-2.152 1.007-5.837 5.311-6.752 8.608-1.83 13.962 12.777-.967 27.196"
    />
  </Canvas>
);
