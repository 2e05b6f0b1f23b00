// Made by scripts/drawings.mjs from assets/drawings/parts/ShopAwning.svg: change it there.
import { Path, Rect } from 'react-native-svg';

/**
 * Draws a striped awning and a sill. Stripes are 46 units wide and end in arcs of radius 23, half
 * that width, so each scallop is a true half circle reaching y 147.
 */
export const ShopAwning = () => (
  <>
    <Rect x={66} y={248} width={188} height={16} rx={8} fill="#074e2a" />
    <Rect x={68} y={60} width={184} height={62} fill="#fff" />
    <Path fill="#fff" d="M91 60H137V124A23 23 0 0 1 91 124ZM183 60H229V124A23 23 0 0 1 183 124Z" />
    <Path
      fill="#ffe500"
      d="M59 60H91V124A23 23 0 0 1 45 124V74A14 14 0 0 1 59 60ZM137 60H183V124A23 23 0 0 1 137 124ZM229 60H261A14 14 0 0 1 275 74V124A23 23 0 0 1 229 124Z"
    />
  </>
);
