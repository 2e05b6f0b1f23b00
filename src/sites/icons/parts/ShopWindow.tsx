// Made by scripts/drawings.mjs from assets/drawings/parts/ShopWindow.svg: change it there.
import { Ellipse, Rect } from 'react-native-svg';

export const ShopWindow = () => (
  <>
    <Ellipse cx={160} cy={290} rx={110} ry={9} fill="#042615" opacity={0.1} />
    <Rect x={60} y={92} width={200} height={194} rx={12} fill="#0a6638" />
    <Rect x={80} y={136} width={160} height={116} rx={8} fill="#ccffe5" />
  </>
);
