import type { ListingRecord } from '@/features/listing-tile/ListingRecord';

type Answer =
  | { items?: (ListingRecord | null)[] | null; metadata?: { totalPages?: number | null } | null }
  | null
  | undefined;

export const readFavorites = (answer: Answer) => ({
  listings: (answer?.items ?? []).filter((listing) => listing !== null),
  totalPages: answer?.metadata?.totalPages ?? 0,
});

/** Taking the last favourite off a page leaves it empty: the page before it still has some. */
export const findPageInReach = (
  page: number,
  { listings, totalPages }: { listings: unknown[]; totalPages: number },
) => (listings.length ? page : Math.min(page, Math.max(totalPages, 1)));
