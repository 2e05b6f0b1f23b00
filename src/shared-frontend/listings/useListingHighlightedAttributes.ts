import { makeHighlightedAttributes } from '@/shared-frontend/listings/makeHighlightedAttributes';

/** Worked out once for each record: cards are drawn again far more often than their listing changes. */
export const useListingHighlightedAttributes = ({
  listing,
  t,
  marketplace,
}: Parameters<typeof makeHighlightedAttributes>[0]) => {
  // Without a hook in it the compiler would pass this one by.
  'use memo';
  return makeHighlightedAttributes({ listing, t, marketplace });
};
