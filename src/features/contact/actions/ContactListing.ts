import type { getTrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';

/** What contact needs to know of an advert, or of one pet of it. */
export type ContactListing = NonNullable<Parameters<typeof getTrackingAdvertProperties>[0]> & {
  slug?: string | null;
  petSlug?: string | null;
  isBoosted?: boolean | null;
  user?: { id: string } | null;
};
