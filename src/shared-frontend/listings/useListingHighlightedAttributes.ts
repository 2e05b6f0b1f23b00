import { useToday } from '@/platform/useNow';
import { makeHighlightedAttributes } from '@/shared-frontend/listings/makeHighlightedAttributes';

/** Worked out once a day for each record: cards are drawn again far more often than their listing changes. */
export const useListingHighlightedAttributes = (
  options: Omit<Parameters<typeof makeHighlightedAttributes>[0], 'today'>,
) => {
  const { listing, t, marketplace } = options;
  const today = useToday();
  return makeHighlightedAttributes({ listing, t, marketplace, today });
};
