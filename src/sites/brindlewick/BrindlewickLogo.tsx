import type { SvgProps } from 'react-native-svg';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const BrindlewickLogo = (props: SvgProps) => <PlaceholderLogo name="Brindlewick" {...props} />;
