import type { DrawingProps } from '@/sites/icons/Drawing';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const OlvaneLogo = (props: DrawingProps) => <PlaceholderLogo name="Olvane" {...props} />;
