import { useState } from 'react';
import { getTileImageUrl } from '@/features/listing-tile/getTileImageUrl';
import type { ListingCard } from '@/features/listing-tile/ListingCard';
import { findPressedCard } from '@/features/listing-tile/pressedCard';
import type { ListingHead } from '../ListingRecord';

const makeListingHead = ({ images: _images, videos: _videos, ...card }: ListingCard): ListingHead => {
  const count = (card.imagesCount ?? 0) + (card.videosCount ?? 0);
  return {
    listing: { ...card, created_at: '', favoritesCount: 0, viewsCount: 0 },
    // As many places as there will be, so that the gallery only fills up.
    media: Array.from({ length: count }, (_place, index) => {
      const uri = (index === 0 && getTileImageUrl(card.profileImage)) || '';
      return { type: 'image', uri, thumbUri: uri };
    }),
  };
};

/** What the pressed card knew. It only bridges the time to the first answer. */
export const useListingHead = (...page: Parameters<typeof findPressedCard>) => {
  const [head] = useState(() => {
    const card = findPressedCard(...page);
    return card && makeListingHead(card);
  });
  return head;
};
