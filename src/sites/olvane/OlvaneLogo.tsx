import type { SvgProps } from 'react-native-svg';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const OlvaneLogo = (props: SvgProps) => <PlaceholderLogo name="Olvane" {...props} />;
