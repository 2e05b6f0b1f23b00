import type { SvgProps } from 'react-native-svg';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const QuarvitLogo = (props: SvgProps) => <PlaceholderLogo name="Quarvit" {...props} />;
