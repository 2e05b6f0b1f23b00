// Made by scripts/drawings.mjs from assets/drawings/parts/ShieldFront.svg: change it there.
import { Circle, Path } from 'react-native-svg';

/**
 * Draws a shield with a darker right half and a tick on a yellow disc. The dark shape repeats the
 * shield's right-hand curve from (160,128) to (164,293), so an edit to one outline needs the same
 * edit in the other.
 */
export const ShieldFront = () => (
  <>
    <Path
      fill="#0a6638"
      d="M160 128C186 146 216 152 246 152 250 152 252 154 252 158 252 222 222 268 164 293 161 294 159 294 156 293 98 268 68 222 68 158 68 154 70 152 74 152 104 152 134 146 160 128Z"
    />
    <Path
      fill="#074e2a"
      d="M160 128C186 146 216 152 246 152 250 152 252 154 252 158 252 222 222 268 164 293 162 294 161 294 160 294Z"
    />
    <Circle cx={160} cy={216} r={37} fill="#ffe500" />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={9}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M144 217 156 229 178 205"
    />
  </>
);
