import { View } from 'react-native';
import { shouldDisplayPetStatusBadge } from '@/features/listing-tile/getPetStatusBadge';
import { ListingFavoriteButton } from '@/features/listing-tile/ListingFavoriteButton';
import { ListingTileDetails } from '@/features/listing-tile/ListingTileDetails';
import { PetStatusBadge } from '@/features/listing-tile/PetStatusBadge';
import { inTheFlow } from '@/mobile-ui-library/Badge';
import { IconText } from '@/mobile-ui-library/IconText';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNow } from '@/platform/useNow';
import { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';
import type { PetStatus } from '@/shared-common/schema.generated';
import { getListingAge } from '@/shared-frontend/listings/getListingAge';
import type { ListingDetail } from '@/shared-frontend/listings/makeHighlightedAttributes';
import { t } from '@/translations/i18n';
import type { ListingRecord } from '../ListingRecord';
import { ListingDetailsUserReviews } from '../seller/ListingDetailsUserReviews';
import type { SharedListing } from './makeSharableListingUrl';
import { ShareListingIcon } from './ShareListingIcon';

type Props = SharedListing & {
  title?: string | null;
  highlightedAttribute?: string;
  details: ListingDetail[];
  location?: string | null;
  status?: PetStatus | null;
  listing: ListingRecord;
  isHeadOnly: boolean;
};

export const PetDetailsHeader = ({
  title,
  highlightedAttribute,
  details,
  location,
  status,
  listing,
  isHeadOnly,
  slug,
  routingPath,
}: Props) => {
  const listingAge = useNow((now) => getListingAge(listing, t, now));
  return (
    <View className="gap-300">
      <View className="gap-200">
        {listing.user?.isTransportAllowed && (
          <IconText icon="Delivery">
            <TextPStandard className="text-content-secondary">{t('listingDetails:transport')}</TextPStandard>
          </IconText>
        )}
        <View className="flex-row items-center justify-between gap-300">
          <View className="flex-row items-center gap-250">
            {listingAge !== '' && (
              <IconText icon="DatePicker">
                <TextPCaption className="text-content-secondary">{listingAge}</TextPCaption>
              </IconText>
            )}
            {status && shouldDisplayPetStatusBadge(status) && (
              <PetStatusBadge status={status} containerStyle={inTheFlow} />
            )}
          </View>
          <IconText icon="Location" color="color-action-primary" className="shrink gap-100">
            <TextPCaptionSemiBold numberOfLines={1} className="shrink text-action-primary">
              {location}
            </TextPCaptionSemiBold>
          </IconText>
        </View>
      </View>

      <View className="flex-row items-start gap-200">
        <View className="flex-1 gap-100">
          <TextH2PalmBig role="heading">{title}</TextH2PalmBig>
          {highlightedAttribute ? (
            <TextPStandard className="text-content-secondary">{highlightedAttribute}</TextPStandard>
          ) : null}
        </View>
        <ShareListingIcon slug={slug} routingPath={routingPath} />
        <ListingFavoriteButton listing={listing} ostrellSource={ListingOstrellSource.ListingDetails} />
      </View>

      <ListingTileDetails details={details} />
      {isHeadOnly ? (
        // Cards know how a seller is rated, but not their name.
        Boolean(listing.user?.sellerReviewsCount) && <View className="h-400" />
      ) : (
        <ListingDetailsUserReviews listing={listing} />
      )}
    </View>
  );
};
