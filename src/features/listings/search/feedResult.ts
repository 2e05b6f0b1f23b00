import type { ListingCard } from '@/features/listing-tile/ListingCard';
import { VideoType } from '@/shared-common/enums/VideoType';
import type { FeedData } from '../searchAnswers';

/** The results, whichever of the two searches was made. */
export const getListingsData = (data?: FeedData) =>
  data?.getPetListingsForSearch ?? data?.getListingsForSearch;

const embedded: (string | null | undefined)[] = [VideoType.Youtube, VideoType.Vimeo];

/** Cards play films of our own alone: a public service's player would bring its whole page along. */
export const withoutEmbeddedVideos = (listings?: readonly (ListingCard | null)[] | null): ListingCard[] =>
  (listings ?? []).flatMap((listing) => {
    if (!listing) return [];
    if (!listing.videos) return [listing];
    return [{ ...listing, videos: listing.videos.filter((video) => !embedded.includes(video?.type)) }];
  });
