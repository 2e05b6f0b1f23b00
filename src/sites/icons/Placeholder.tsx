import Svg, { Circle, type SvgProps } from 'react-native-svg';

/** Holds the place of a drawing that is not made yet. */
export const Placeholder = ({ width = 24, height = 24, color = '#0a6638', ...props }: SvgProps) => (
  <Svg viewBox="0 0 24 24" fill={color} width={width} height={height} {...props}>
    <Circle cx="12" cy="12" r="9" />
  </Svg>
);
