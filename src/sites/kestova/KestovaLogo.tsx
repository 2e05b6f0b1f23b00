import type { DrawingProps } from '@/sites/icons/Drawing';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const KestovaLogo = (props: DrawingProps) => <PlaceholderLogo name="Kestova" {...props} />;
