import type { SvgProps } from 'react-native-svg';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const KestovaLogo = (props: SvgProps) => <PlaceholderLogo name="Kestova" {...props} />;
