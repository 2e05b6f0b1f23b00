import type { Ref } from 'react';
import { useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { ContactActions } from '@/features/contact/ContactActions';
import { PetPaymentAwarenessBanner } from '@/features/contact/PetPaymentAwarenessBanner';
import type { GalleryItem } from '@/features/listing-media/GalleryItem';
import { ImageGallerySlider } from '@/features/listing-media/ImageGallerySlider';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { UserStateContext } from '@/services/user/userContexts';
import { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { getListingPrice } from '@/shared-frontend/listings/getListingPrice';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import {
  getListingsSearchTileHighlightedAttribute,
  makeListingsSearchTileDetails,
} from '@/shared-frontend/listings/makeHighlightedAttributes';
import { useListingHighlightedAttributes } from '@/shared-frontend/listings/useListingHighlightedAttributes';
import { marketplace } from '@/sites';
import { getLanguage, t } from '@/translations/i18n';
import { ListingDetailsAttributesGroups } from './attributes/ListingDetailsAttributesGroups';
import { ListingDetailsAttributesList } from './attributes/ListingDetailsAttributesList';
import { DetailsOnTheirWay } from './DetailsOnTheirWay';
import { useShouldShowBoost } from './data/useShouldShowBoost';
import type { SharedListing } from './header/makeSharableListingUrl';
import { PetDetailsHeader } from './header/PetDetailsHeader';
import type { ListingRecord, LitterPet } from './ListingRecord';
import { ListingDetailsLitterList } from './litter/ListingDetailsLitterList';
import { PetDetailsDescription } from './PetDetailsDescription';
import { shouldShowPaymentPromotions } from './shouldShowPaymentPromotions';

type Props = {
  listing: ListingRecord;
  info: ListingRecord['generalInformation'];
  listingAge: string;
  media: readonly GalleryItem[];
  userId?: string;
  showPhoneNumber: boolean;
  litterListing: readonly LitterPet[];
  listingLocation?: string | null;
  onLitterListLayout: ViewProps['onLayout'];
  litterListRef: Ref<View>;
  routingPath: SharedListing['routingPath'];
  shouldShowReserveButton: boolean;
  openChatOnMount?: boolean;
  showPhoneNumbersOnMount?: boolean;
  /** The listing is what a card knew of it: enough for the head of the page. */
  isHeadOnly?: boolean;
};

const groupedCategories: string[] = [PetsSubcategory.Dogs, PetsSubcategory.Cats];

export const PetDetails = ({
  listing,
  info,
  listingAge,
  media,
  userId,
  showPhoneNumber,
  litterListing,
  listingLocation,
  onLitterListLayout,
  litterListRef,
  routingPath,
  shouldShowReserveButton,
  openChatOnMount,
  showPhoneNumbersOnMount,
  isHeadOnly = false,
}: Props) => {
  const { user } = useContext(UserStateContext);
  const isNegotiationEnabled = useFeatureFlag(FeatureFlags.ChatNegotiationEnabled);
  const shouldShowBoost = useShouldShowBoost({ listing, user });
  const highlighted = useListingHighlightedAttributes({ listing, t, marketplace });
  const highlightedAttribute = getListingsSearchTileHighlightedAttribute(highlighted);

  const pet = isPetListing(listing) ? listing : undefined;
  const Attributes = groupedCategories.includes(listing.category ?? '')
    ? ListingDetailsAttributesGroups
    : ListingDetailsAttributesList;
  const litter = (
    <ListingDetailsLitterList
      ref={litterListRef}
      litter={litterListing}
      listing={listing}
      borderPlacement={pet ? 'top' : 'bottom'}
      onLitterListLayout={onLitterListLayout}
    />
  );

  return (
    <>
      <ImageGallerySlider
        media={media}
        shouldShowBoost={shouldShowBoost}
        user={listing.user}
        shouldShowExpandButton={false}
      />
      <View className="gap-300 bg-surface-primary px-300 pt-300 pb-400">
        <PetDetailsHeader
          title={info?.title}
          highlightedAttribute={typeof highlightedAttribute === 'string' ? highlightedAttribute : undefined}
          details={makeListingsSearchTileDetails(highlighted, getListingPrice(listing, getLanguage()))}
          location={listingLocation}
          listingAge={listingAge}
          status={pet?.petStatus}
          listing={listing}
          isHeadOnly={isHeadOnly}
          slug={pet ? pet.petSlug : listing.slug}
          routingPath={routingPath}
        />
        {!isHeadOnly && (
          <ContactActions
            userId={userId}
            listing={listing}
            petId={pet?.petId}
            chatSource={ChatOstrellSource.ListingDetails}
            showMessageButton={!listing.user?.contactDetails?.phoneCallsOnly}
            showPhoneNumber={showPhoneNumber}
            shouldShowReserveButton={shouldShowReserveButton}
            testIDSuffix="pet-details"
            openChatOnMount={openChatOnMount}
            showPhoneNumbersOnMount={showPhoneNumbersOnMount}
          />
        )}
      </View>
      {isHeadOnly ? (
        <DetailsOnTheirWay />
      ) : (
        <>
          {isNegotiationEnabled && shouldShowPaymentPromotions(listing) && (
            <View className="pt-200">
              <PetPaymentAwarenessBanner listing={listing} petId={pet?.petId} />
            </View>
          )}
          <View className="mt-200 bg-surface-primary">
            {!pet && litter}
            <View className="gap-400 px-300 py-400">
              <Attributes listing={listing} />
              <View className="border-t border-border-secondary" />
              <PetDetailsDescription
                description={info?.description}
                petDescription={pet?.generalInformation?.petDescription}
                listingNumber={listing.listingNumber}
              />
            </View>
            {pet && litter}
          </View>
        </>
      )}
    </>
  );
};
