import Svg, { type SvgProps, Text } from 'react-native-svg';

/** Writes the site's name until its logo is drawn. */
export const PlaceholderLogo = ({ name, ...props }: SvgProps & { name: string }) => (
  <Svg viewBox="0 0 160 32" width={160} height={32} {...props}>
    <Text x="80" y="24" textAnchor="middle" fontSize="24" fontWeight="bold" fill="#0a6638">
      {name}
    </Text>
  </Svg>
);
