import { getListingIdentifier, type ListingRecord } from '@/features/listing-tile/ListingRecord';
import { VideoType } from '@/shared-common/enums/VideoType';
import { ListingPackage } from '@/shared-common/schema.generated';
import type { FeedData } from '../searchAnswers';

/** The results, whichever of the two searches was made. */
export const getListingsData = (data?: FeedData) =>
  data?.getPetListingsForSearch ?? data?.getListingsForSearch;

const embedded: (string | null | undefined)[] = [VideoType.Youtube, VideoType.Vimeo];

/** Cards play films of our own alone: a public service's player would bring its whole page along. */
export const withoutEmbeddedVideos = (listings?: readonly (ListingRecord | null)[] | null): ListingRecord[] =>
  (listings ?? []).flatMap((listing) => {
    if (!listing) return [];
    if (!listing.videos) return [listing];
    return [{ ...listing, videos: listing.videos.filter((video) => !embedded.includes(video?.type)) }];
  });

export const shouldAutoplayListingVideo = ({
  videosCount,
  listingPackage,
  isAutoplayedVideoOnSearch,
}: ListingRecord) =>
  videosCount !== 0 && listingPackage === ListingPackage.Premium && isAutoplayedVideoOnSearch !== false;

/** By listing, which of its videos plays by itself. Sellers upload one film to many adverts: it plays once. */
export const makeListingsVideoAutoplayConfig = (
  boostedListings: readonly ListingRecord[],
  regularListings: readonly ListingRecord[],
): Record<string, number> => {
  const config: Record<string, number> = {};
  const used = new Set<string>();
  for (const listing of [...boostedListings, ...regularListings].filter(shouldAutoplayListingVideo)) {
    const index = listing.videos?.findIndex((video) => video?.url && !used.has(video.url)) ?? -1;
    const url = listing.videos?.[index]?.url;
    if (!url) continue;
    config[getListingIdentifier(listing)] = index;
    used.add(url);
  }
  return config;
};
