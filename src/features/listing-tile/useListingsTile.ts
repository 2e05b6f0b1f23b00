import { getUserTypeBadge } from '@/features/listing-media/getUserTypeBadge';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { getListingPrice } from '@/shared-frontend/listings/getListingPrice';
import {
  getListingsSearchTileHighlightedAttribute,
  makeListingsSearchTileDetails,
} from '@/shared-frontend/listings/makeHighlightedAttributes';
import { useListingHighlightedAttributes } from '@/shared-frontend/listings/useListingHighlightedAttributes';
import { getLanguage, t } from '@/translations/i18n';
import type { ListingCard } from './ListingCard';
import { removeWhitespaces } from './removeWhitespaces';

/** A listing in the words of its card. */
export const useListingsTile = ({
  listing,
  marketplace,
}: {
  listing: ListingCard;
  marketplace: MarketplaceConfig;
}) => {
  const attributes = useListingHighlightedAttributes({ listing, t, marketplace });
  return {
    description: removeWhitespaces(listing.displayDescription ?? ''),
    highlightedAttribute: getListingsSearchTileHighlightedAttribute(attributes),
    details: makeListingsSearchTileDetails(attributes, getListingPrice(listing, getLanguage())),
    userTypeBadges: getUserTypeBadge(listing.user, t, marketplace),
  };
};
