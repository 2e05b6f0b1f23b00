import { amplitude } from '@/services/analytics/amplitude';
import type { GTMEventType } from '@/services/analytics/GTMEventType';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import { getTrackingAdvertProperties } from '@/shared-frontend/tracking/getTrackingAdvertProperties';
import type { Translate } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { getListingData } from './getListingData';

type Options = {
  listing: ListingRecord;
  userId: string;
  userEmail: string;
  eventType: GTMEventType;
  t: Translate;
  marketplace: MarketplaceConfig;
  advertUrl?: string;
  ostrellSource?: string;
};

export const makeListingViewedEvent = ({
  listing,
  userId,
  userEmail,
  eventType,
  t,
  marketplace,
  advertUrl = '',
  ostrellSource,
}: Options) => {
  const { generalInformation: info, user } = listing;
  const { listingType, category, mainAttribute } = getListingData(listing, { t, marketplace });
  return {
    event: eventType,
    user_id: userId,
    user_email: userEmail,
    adv_id: listing.id,
    adv_type: listingType.value,
    adv_type_name: listingType.translation,
    adv_type_slug: listingType.slug,
    adv_level_2: category.value,
    adv_level_2_name: category.translation,
    adv_level_2_slug: category.slug,
    adv_main_attr: mainAttribute.value,
    adv_main_attr_name: mainAttribute.translation,
    adv_main_attr_slug: mainAttribute.slug,
    adv_url: advertUrl,
    adv_price: info?.hidePrice ? undefined : (info?.price?.amount ?? undefined),
    adv_city: info?.location?.city ?? '',
    is_boosted: listing.isBoosted,
    ostrell_source: ostrellSource,
    is_reviewed: (user?.sellerReviewsCount ?? 0) > 0,
    seller_rating: user?.sellerReviewsAverageRating ?? 0,
    pet_id: isPetListing(listing) ? listing.petId : undefined,
  };
};

export const makeAdDetailsViewedProperties = (listing: ListingRecord) => ({
  ...getTrackingAdvertProperties(listing),
  'Is Boosted': listing.isBoosted ?? false,
  'Avg Response Time': listing.user?.averageResponseTime ?? 0,
  'Ad Videos Count': listing.videos?.length,
  // The gallery shows pictures first.
  'Ad Media First Video Index': listing.videos?.length ? (listing.images?.length ?? 0) : undefined,
});

export const sendAdDetailsViewedAmplitudeEvent = (listing: ListingRecord) =>
  amplitude.adDetailsViewed(makeAdDetailsViewedProperties(listing));
