// Made by scripts/drawings.mjs from assets/drawings/parts/CatHead.svg: change it there.
import { Path } from 'react-native-svg';

/**
 * Draws a cat's head around the origin, so whoever uses it places it with a transform, as
 * WelcomeImage does. The ears come first so the head hides their bases. Each eye is two half arcs
 * there and back: x -29 to -11 is 18 units, twice the radius of 9.
 */
export const CatHead = () => (
  <>
    <Path fill="#042615" d="M-42-8-44-50C-44-56-38-58-34-54L-12-37H12L34-54C38-58 44-56 44-50L42-8Z" />
    <Path fill="#fadddc" d="M-36-30-37-44-25-35ZM36-30 37-44 25-35Z" />
    <Path fill="#042615" d="M-46 4C-46-24-26-40 0-40S46-24 46 4 24 42 0 42-46 32-46 4Z" />
    <Path fill="#fff" d="M0 6C10 6 24 12 24 25 24 37 12 42 0 42S-24 37-24 25C-24 12-10 6 0 6Z" />
    <Path fill="#ffe500" d="M-29-4A9 9 0 0 1-11-4 9 9 0 0 1-29-4ZM11-4A9 9 0 0 1 29-4 9 9 0 0 1 11-4Z" />
    <Path
      fill="#042615"
      d="M-23.6-4A3.6 7 0 0 1-16.4-4 3.6 7 0 0 1-23.6-4ZM16.4-4A3.6 7 0 0 1 23.6-4 3.6 7 0 0 1 16.4-4Z"
    />
    <Path fill="#8a6508" d="M-6 12H6C7 16 2 19 0 19S-7 16-6 12Z" />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={2.6}
      strokeLinecap="round"
      d="M0 18V22M-9 23C-8 29-1 28 0 22 1 28 8 29 9 23"
    />
  </>
);
