import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas } from '../Canvas';
import type { DrawingProps } from '../Drawing';

export const MoneyIsSafeImage = (props: DrawingProps) => (
  <Canvas viewBox="0 0 320 320" {...props}>
    <Circle cx={160} cy={160} r={140} fill="#ccffe5" />
    <Ellipse cx={160} cy={294} fill="#042615" opacity={0.1} rx={92} ry={9} />
    <Path
      fill="none"
      stroke="#3dcc85"
      strokeLinecap="round"
      strokeWidth={5}
      d="M36 252c-4.838-19.406-6.769-35.414-4.818-52.39"
    />
    <Path
      fill="#3dcc85"
      d="M32.618 230.17c-15.04 5.811-25.222-1.957-28.125-13.6 13.1-5.328 24.738.016 28.125 13.6m-.962-12.128c14.068-1.446 21.352-13.568 18.448-25.212-14.067 1.447-21.835 11.628-18.448 25.212"
    />
    <G transform="translate(160 90)scale(1.24)">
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
    <Path
      fill="#0a6638"
      d="M160 128c26 18 56 24 86 24q6 0 6 6c0 64-30 110-88 135-3 1-5 1-8 0-58-25-88-71-88-135q0-6 6-6c30 0 60-6 86-24"
    />
    <Path fill="#074E2A" d="M160 128c26 18 56 24 86 24q6 0 6 6c0 64-30 110-88 135-2 1-3 1-4 1Z" />
    <G transform="rotate(6 -1379.085 1067.22)scale(1.15)">
      <Rect width={26} height={34} x={-13} y={-20} fill="#e1b878" rx={13} />
      <Path fill="#fff" d="M-13-2h26v3a13 13 0 0 1-26 0Z" />
      <Path stroke="#042615" strokeLinecap="round" strokeWidth={2.4} d="M-4 5v5m8-5v5" />
    </G>
    <G transform="rotate(-6 1539.085 -1985.763)scale(1.15)">
      <Rect width={26} height={34} x={-13} y={-20} fill="#e1b878" rx={13} />
      <Path fill="#fff" d="M-13-2h26v3a13 13 0 0 1-26 0Z" />
      <Path stroke="#042615" strokeLinecap="round" strokeWidth={2.4} d="M-4 5v5m8-5v5" />
    </G>
    <Circle cx={160} cy={216} r={37} fill="#ffe500" />
    <Path
      fill="none"
      stroke="#042615"
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={9}
      d="m144 217 12 12 22-24"
    />
    <Path
      fill="#0a6638"
      d="M269.256 108.912c-14.929-14.42-9.575-29.025-.967-27.196 4.304.915 5.77 4.6 5.312 6.752.457-2.152 3.295-4.922 7.6-4.007 8.607 1.83 7.557 17.35-11.945 24.45"
    />
    <G fill="#3dcc85" transform="rotate(-16 365.538 -122.769)scale(.75)">
      <Ellipse cy={8} rx={13} ry={10.5} />
      <Ellipse cx={-15} cy={-5} rx={5} ry={6.6} transform="rotate(-20 -15 -5)" />
      <Ellipse cx={-5.6} cy={-13} rx={5} ry={7} />
      <Ellipse cx={5.6} cy={-13} rx={5} ry={7} />
      <Ellipse cx={15} cy={-5} rx={5} ry={6.6} transform="rotate(20 15 -5)" />
    </G>
  </Canvas>
);
