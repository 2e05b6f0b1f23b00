// Made by scripts/drawings.mjs from assets/drawings/shared/HeartColor.svg: change it there.
import { Circle, G, Path } from 'react-native-svg';
import { Canvas } from '@/sites/icons/Canvas';
import type { DrawingProps } from '@/sites/icons/Drawing';

/**
 * Draws a two-tone heart on a pale red disc. The solid path is an outline with an open middle,
 * through which the 20% tint painted before it shows. The tint's edge runs under the middle of
 * that outline: on the left the outline spans 12 to 36 and the tint starts at 24. Scaling by
 * .09375 and moving by 8 centres both in the 40-unit box.
 */
export const HeartColor = (props: DrawingProps) => (
  <Canvas viewBox="0 0 40 40" naturalHeight={40} {...props}>
    <Circle cx={20} cy={20} r={20} fill="#fadddc" />
    <G transform="translate(8 8) scale(.09375)">
      <Path
        fill="#bf2713"
        opacity={0.2}
        d="M232,102c0,66-104,122-104,122S24,168,24,102A54,54,0,0,1,78,48c22.59,0,41.94,12.31,50,32,8.06-19.69,27.41-32,50-32A54,54,0,0,1,232,102Z"
      />
      <Path
        fill="#bf2713"
        d="M178,36c-20.09,0-37.92,7.93-50,21.56C115.92,43.93,98.09,36,78,36a66.08,66.08,0,0,0-66,66c0,72.34,105.81,130.14,110.31,132.57a12,12,0,0,0,11.38,0C138.19,232.14,244,174.34,244,102A66.08,66.08,0,0,0,178,36Zm-5.49,142.36A328.69,328.69,0,0,1,128,210.16a328.69,328.69,0,0,1-44.51-31.8C61.82,159.77,36,131.42,36,102A42,42,0,0,1,78,60c17.8,0,32.7,9.4,38.89,24.54a12,12,0,0,0,22.22,0C145.3,69.4,160.2,60,178,60a42,42,0,0,1,42,42C220,131.42,194.18,159.77,172.51,178.36Z"
      />
    </G>
  </Canvas>
);
