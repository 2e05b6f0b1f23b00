// Made by scripts/drawings.mjs from assets/drawings/parts/RabbitHead.svg: change it there.
import { Path } from 'react-native-svg';

/**
 * Draws a rabbit's head around the origin. The ears rise to about y -110 while the chin stops at
 * 44, so at full scale it needs far more room above its origin than below. The head covers the
 * ears' bases, and the mouth line starts at y 18, just inside the nose, so that no gap shows
 * between them.
 */
export const RabbitHead = () => (
  <>
    <Path
      fill="#b0a082"
      d="M-6-30C-2-62-8-106-24-110-42-112-46-70-36-24ZM6-30C2-62 8-106 24-110 42-112 46-70 36-24Z"
    />
    <Path
      fill="#fadddc"
      d="M-14-36C-11-62-14-94-23-97-33-96-35-66-28-34ZM14-36C11-62 14-94 23-97 33-96 35-66 28-34Z"
    />
    <Path fill="#b0a082" d="M-43 4C-43-24-24-40 0-40S43-24 43 4C43 30 26 44 0 44S-43 30-43 4Z" />
    <Path fill="#fff" d="M0 9C7 4 26 8 26 25 26 38 13 44 0 44S-26 38-26 25C-26 8-7 4 0 9Z" />
    <Path
      fill="#042615"
      d="M-27.5-4A5.5 5.5 0 0 1-16.5-4 5.5 5.5 0 0 1-27.5-4ZM16.5-4A5.5 5.5 0 0 1 27.5-4 5.5 5.5 0 0 1 16.5-4Z"
    />
    <Path
      fill="#fff"
      d="M-22.1-6A1.7 1.7 0 0 1-18.7-6 1.7 1.7 0 0 1-22.1-6ZM21.9-6A1.7 1.7 0 0 1 25.3-6 1.7 1.7 0 0 1 21.9-6Z"
    />
    <Path fill="#8a6508" d="M-7 11H7C8 16 3 19 0 19S-8 16-7 11Z" />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={2.8}
      strokeLinecap="round"
      d="M0 18V23M-10 24C-9 31-1 30 0 23 1 30 9 31 10 24"
    />
  </>
);
