import type { DrawingProps } from '@/sites/icons/Drawing';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const ZelmoraLogo = (props: DrawingProps) => <PlaceholderLogo name="Zelmora" {...props} />;
