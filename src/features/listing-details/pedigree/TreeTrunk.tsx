import Svg, { Path } from 'react-native-svg';

/** Ties an animal to its two parents: down from the one, with a branch to each of the others. */
export const TreeTrunk = ({ stroke }: { stroke: string }) => (
  <Svg width={17} height={105} fill="none" stroke={stroke}>
    <Path d="M1 0V41" />
    <Path d="M1 41H17" />
    <Path d="M1 41V100.5A4 4 0 0 0 5 104.5H17" />
  </Svg>
);
