// Made by scripts/drawings.mjs from assets/drawings/parts/BubbleGreen.svg: change it there.
import { Path } from 'react-native-svg';

export const BubbleGreen = () => (
  <>
    <Path
      fill="#0a6638"
      d="M62 40H190A38 38 0 0 1 228 78V152A38 38 0 0 1 190 190H92L52 222C47 226 42 223 43 217L48 187A38 38 0 0 1 24 152V78A38 38 0 0 1 62 40Z"
    />
  </>
);
