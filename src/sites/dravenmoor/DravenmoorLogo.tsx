/*
 * Draws the site's logo as its written name, resizable through props.
 */
import type { DrawingProps } from '@/sites/icons/Drawing';
import { PlaceholderLogo } from '@/sites/icons/PlaceholderLogo';

export const DravenmoorLogo = (props: DrawingProps) => <PlaceholderLogo name="Dravenmoor" {...props} />;
