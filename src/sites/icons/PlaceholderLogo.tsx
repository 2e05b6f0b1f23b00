import { Text } from 'react-native-svg';
import { Canvas } from './Canvas';
import type { DrawingProps } from './Drawing';

/** Writes the site's name until its logo is drawn. */
export const PlaceholderLogo = ({ name, ...props }: DrawingProps & { name: string }) => (
  <Canvas viewBox="0 0 160 32" width={160} height={32} {...props}>
    <Text x="80" y="24" textAnchor="middle" fontSize="24" fontWeight="bold" fill="#0a6638">
      {name}
    </Text>
  </Canvas>
);
