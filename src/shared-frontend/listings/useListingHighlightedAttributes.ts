import { makeHighlightedAttributes } from '@/shared-frontend/listings/makeHighlightedAttributes';
import { useListingDay } from '@/shared-frontend/listings/usePetDay';

/** Worked out once or twice a day for each record: cards are drawn again far more often than their listing changes. */
export const useListingHighlightedAttributes = (
  options: Omit<Parameters<typeof makeHighlightedAttributes>[0], 'today'>,
) => {
  const { listing, t, marketplace } = options;
  const today = useListingDay(listing);
  return makeHighlightedAttributes({ listing, t, marketplace, today });
};
