// Made by scripts/drawings.mjs from assets/drawings/parts/HorseHead.svg: change it there.
import { Ellipse, Path } from 'react-native-svg';

/**
 * Draws a horse's head around the origin, facing forward. The ears and face set no fill, so a fill
 * on the surrounding group gives the coat its colour; with none set they fall back to black. The
 * blaze lies over the face, and the forelock and eyes over both. The eye highlights are not
 * mirrored: each sits 1.6 units right of its eye's centre, as -23.4 is from -25.
 */
export const HorseHead = () => (
  <>
    <Path d="M-30-36C-40-52-38-68-30-74-20-68-14-56-12-42ZM30-36C40-52 38-68 30-74 20-68 14-56 12-42Z" />
    <Path
      fill="#fadddc"
      d="M-27-44C-32-54-31-62-29-66-23-60-20-52-19-44ZM27-44C32-54 31-62 29-66 23-60 20-52 19-44Z"
    />
    <Path d="M-36-24C-36-44-20-52 0-52S36-44 36-24C36-4 27 14 28 34 29 52 16 60 0 60S-29 52-28 34C-27 14-36-4-36-24Z" />
    <Path fill="#fff" d="M-8-40C-10-14-10 6-20 26-25 38-26 60 0 60S25 38 20 26C10 6 10-14 8-40Z" />
    <Path
      fill="#042615"
      d="M-18-50C-12-66 12-66 18-50 16-34 10-22 2-12-2-18-4-24-4-30-8-26-12-24-17-24-20-32-20-42-18-50ZM-30.5-12A5.5 5.5 0 0 1-19.5-12 5.5 5.5 0 0 1-30.5-12ZM19.5-12A5.5 5.5 0 0 1 30.5-12 5.5 5.5 0 0 1 19.5-12Z"
    />
    <Path
      fill="#fff"
      d="M-25.1-14A1.7 1.7 0 0 1-21.7-14 1.7 1.7 0 0 1-25.1-14ZM24.9-14A1.7 1.7 0 0 1 28.3-14 1.7 1.7 0 0 1 24.9-14Z"
    />
    <Ellipse cx={-10} cy={38} rx={3.6} ry={5} fill="#042615" transform="rotate(18 -10 38)" />
    <Ellipse cx={10} cy={38} rx={3.6} ry={5} fill="#042615" transform="rotate(-18 10 38)" />
    <Path fill="none" stroke="#042615" strokeWidth={3} strokeLinecap="round" d="M-9 50C-4 54 4 54 9 50" />
  </>
);
