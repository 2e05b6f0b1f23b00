/*
 * Chooses at most one film per listing to play by itself, going through boosted listings before
 * regular ones, so that the boosted ones get first pick of a shared film.
 */
import { getListingIdentifier, type ListingCard } from '@/features/listing-tile/ListingCard';
import { ListingPackage } from '@/shared-common/schema.generated';

/**
 * Only an explicit 0 or false forbids playing; null, as for a seller who chose nothing, does not.
 */
export const shouldAutoplayListingVideo = ({
  videosCount,
  listingPackage,
  isAutoplayedVideoOnSearch,
}: ListingCard) =>
  videosCount !== 0 && listingPackage === ListingPackage.Premium && isAutoplayedVideoOnSearch !== false;

/** By listing, which of its videos plays by itself. Sellers upload one film to many adverts: it plays once. */
export const makeListingsVideoAutoplayConfig = (
  boostedListings: readonly ListingCard[],
  regularListings: readonly ListingCard[],
): Record<string, number> => {
  const config: Record<string, number> = {};
  const used = new Set<string>();
  for (const listing of [...boostedListings, ...regularListings].filter(shouldAutoplayListingVideo)) {
    // With no videos, or none unused, the index is -1, no url is found there and the listing gets
    // no entry. The index only fits the very list of videos that was passed in.
    const index = listing.videos?.findIndex((video) => video?.url && !used.has(video.url)) ?? -1;
    const url = listing.videos?.[index]?.url;
    if (!url) continue;
    config[getListingIdentifier(listing)] = index;
    used.add(url);
  }
  return config;
};
