// Made by scripts/drawings.mjs from assets/drawings/parts/QuietBubble.svg: change it there.
import { Path } from 'react-native-svg';

export const QuietBubble = () => (
  <>
    <Path
      fill="#0a6638"
      d="M92 170H228A40 40 0 0 1 268 210V214A40 40 0 0 1 228 254H150L112 286C107 290 102 287 102 281V254H92A40 40 0 0 1 52 214V210A40 40 0 0 1 92 170Z"
    />
    <Path
      fill="none"
      stroke="#ccffe5"
      strokeWidth={18}
      strokeLinecap="round"
      d="M116 212H116.1M160 212H160.1M204 212H204.1"
    />
  </>
);
