// Made by scripts/drawings.mjs from assets/drawings/parts/PersonHead.svg: change it there.
import { Path } from 'react-native-svg';

/**
 * Draws a smiling head at fixed coordinates centred on x = 160, not around the origin. Layers run
 * from back to front: hair, neck, face, fringe, features. The neck starts at y 140 and the face
 * reaches 164, so the face has to follow it to form the chin.
 */
export const PersonHead = () => (
  <>
    <Path
      fill="#6b4c02"
      d="M96 118C88 62 122 28 160 28S232 62 224 118C226 140 216 152 206 154H114C104 152 94 140 96 118Z"
    />
    <Path fill="#e1b878" d="M138 140H182V182C182 204 138 204 138 182Z" />
    <Path
      fill="#ebcea1"
      d="M108 104C108 70 130 60 160 60S212 70 212 104C212 142 192 164 160 164S108 142 108 104Z"
    />
    <Path
      fill="#6b4c02"
      d="M106 104C108 66 132 50 164 50 192 50 212 66 214 104 196 100 182 90 172 76 158 92 132 102 106 104Z"
    />
    <Path
      fill="#042615"
      d="M131 112A6 6 0 0 1 143 112 6 6 0 0 1 131 112ZM177 112A6 6 0 0 1 189 112 6 6 0 0 1 177 112Z"
    />
    <Path
      fill="none"
      stroke="#042615"
      strokeWidth={4.5}
      strokeLinecap="round"
      d="M146 136C152 144 168 144 174 136"
    />
  </>
);
