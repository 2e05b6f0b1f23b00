import type { DrawingProps } from '@/sites/icons/Drawing';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const QuarvitLogo = (props: DrawingProps) => <PlaceholderLogo name="Quarvit" {...props} />;
