import type { SvgProps } from 'react-native-svg';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const ZelmoraLogo = (props: SvgProps) => <PlaceholderLogo name="Zelmora" {...props} />;
