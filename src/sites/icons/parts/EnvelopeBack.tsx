// Made by scripts/drawings.mjs from assets/drawings/parts/EnvelopeBack.svg: change it there.
import { Ellipse, Path } from 'react-native-svg';

export const EnvelopeBack = () => (
  <>
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <Path
      fill="#3dcc85"
      d="M58 162C58 156 61 151 66 147L146 78C155 70 165 70 174 78L254 147C259 151 262 156 262 162V250H58Z"
    />
  </>
);
