import type { SvgProps } from 'react-native-svg';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const DravenmoorLogo = (props: SvgProps) => <PlaceholderLogo name="Dravenmoor" {...props} />;
