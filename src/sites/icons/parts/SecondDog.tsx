// Made by scripts/drawings.mjs from assets/drawings/parts/SecondDog.svg: change it there.
import { Path } from 'react-native-svg';

/**
 * Draws a dog's head with a white blaze around the origin. The ears are painted after the head, so
 * they hang in front of it, and the eyes and nose share one dark path above them. Both eye
 * highlights sit 1.6 units right of centre, which makes the light come from one side.
 */
export const SecondDog = () => (
  <>
    <Path fill="#595143" d="M-40-4C-42-40-22-50 0-50S42-40 40-4C40 26 24 46 0 46S-40 26-40-4Z" />
    <Path
      fill="#fff"
      d="M-7-49C-8-26-27-6-27 16-27 36-13 46 0 46S27 36 27 16C27-6 8-26 7-49 2-50-2-50-7-49Z"
    />
    <Path
      fill="#042615"
      d="M-27-43C-52-50-68-24-63 8-60 29-42 28-38 8-35-12-30-24-27-43ZM27-43C52-50 68-24 63 8 60 29 42 28 38 8 35-12 30-24 27-43Z"
    />
    <Path
      fill="#042615"
      d="M-26.5-6A5.5 5.5 0 0 1-15.5-6 5.5 5.5 0 0 1-26.5-6ZM15.5-6A5.5 5.5 0 0 1 26.5-6 5.5 5.5 0 0 1 15.5-6ZM-11 10C-11 4-6 3 0 3S11 4 11 10C11 17 4 21 0 21S-11 17-11 10Z"
    />
    <Path
      fill="#fff"
      d="M-21.1-8A1.7 1.7 0 0 1-17.7-8 1.7 1.7 0 0 1-21.1-8ZM20.9-8A1.7 1.7 0 0 1 24.3-8 1.7 1.7 0 0 1 20.9-8Z"
    />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={3}
      strokeLinecap="round"
      d="M0 20V26M-12 27C-11 34-2 34 0 26 2 34 11 34 12 27"
    />
  </>
);
