import type { TextProps } from '@/mobile-ui-library/text/Text';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';

/** The heading of a filter that is set in the panel itself. */
export const FilterTitle = (props: TextProps) => (
  <TextH6SemiBold role="heading" className="mb-200" {...props} />
);
