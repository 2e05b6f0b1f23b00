import type { DrawingProps } from '@/sites/icons/Drawing';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const BrindlewickLogo = (props: DrawingProps) => <PlaceholderLogo name="Brindlewick" {...props} />;
