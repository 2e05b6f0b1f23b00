// Made by scripts/drawings.mjs from assets/drawings/parts/EnvelopeFront.svg: change it there.
import { Path, Rect } from 'react-native-svg';

/**
 * Draws the envelope's pocket, its lighter lower fold and a small padlock. The pocket spans x 58
 * to 262 like EnvelopeBack, so the edges line up. The shackle ends at y 230, two units below the
 * lock body's top, and is painted first so the body hides its ends.
 */
export const EnvelopeFront = () => (
  <>
    <Path
      fill="#0a6638"
      d="M58 162 152 232C157 236 163 236 168 232L262 162V268A16 16 0 0 1 246 284H74A16 16 0 0 1 58 268Z"
    />
    <Path
      fill="#1d8652"
      d="M64 280 146 214C155 207 165 207 174 214L256 280C253 283 250 284 246 284H74C70 284 67 283 64 280Z"
    />
    <Path fill="none" stroke="#042615" strokeWidth={9} d="M241 230V218A15 15 0 0 1 271 218V230" />
    <Rect x={230} y={228} width={52} height={42} rx={10} fill="#ffe500" />
    <Path stroke="#042615" strokeWidth={7} strokeLinecap="round" d="M256 246V253" />
  </>
);
