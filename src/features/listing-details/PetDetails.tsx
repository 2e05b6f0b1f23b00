/*
 * Lays out the upper part of a details page: gallery, header, contact actions and then the facts.
 * It works in two stages steered by `isHeadOnly`. At first a card's partial knowledge fills the
 * gallery and header, with a placeholder below; once the full listing is there, the contact
 * actions and `PetFacts` take their places. The same layout serves a whole advert and a single
 * pet, and `isPetListing` decides whether the pet's own status, id and slug are used.
 */
import type { Ref } from 'react';
import { useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { ContactActions } from '@/features/contact/ContactActions';
import type { GalleryItem } from '@/features/listing-media/GalleryItem';
import { ImageGallerySlider } from '@/features/listing-media/ImageGallerySlider';
import { UserStateContext } from '@/services/user/userContexts';
import { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';
import { getListingPrice } from '@/shared-frontend/listings/getListingPrice';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import {
  getListingsSearchTileHighlightedAttribute,
  makeListingsSearchTileDetails,
} from '@/shared-frontend/listings/makeHighlightedAttributes';
import { useListingHighlightedAttributes } from '@/shared-frontend/listings/useListingHighlightedAttributes';
import { marketplace } from '@/sites';
import { getLanguage, t } from '@/translations/i18n';
import { DetailsOnTheirWay } from './DetailsOnTheirWay';
import { useShouldShowBoost } from './data/useShouldShowBoost';
import type { SharedListing } from './header/makeSharableListingUrl';
import { PetDetailsHeader } from './header/PetDetailsHeader';
import type { ListingRecord, LitterPet } from './ListingRecord';
import { PetFacts } from './PetFacts';

type Props = {
  listing: ListingRecord;
  /**
   * Handed in beside the listing; the header takes its title from here and not from
   * `listing.generalInformation`.
   */
  info: ListingRecord['generalInformation'];
  media: readonly GalleryItem[];
  /**
   * Goes to the contact actions as it is, whereas the gallery and the message button rule read
   * `listing.user`.
   */
  userId?: string;
  showPhoneNumber: boolean;
  litterListing: readonly LitterPet[];
  listingLocation?: string | null;
  /**
   * Passed on through `PetFacts` to the litter list, like `litterListRef`. While `isHeadOnly`
   * holds, that list is not mounted, so there is no layout to report and nothing for the ref to
   * point at.
   */
  onLitterListLayout: ViewProps['onLayout'];
  litterListRef: Ref<View>;
  routingPath: SharedListing['routingPath'];
  shouldShowReserveButton: boolean;
  /**
   * Like `showPhoneNumbersOnMount`, this is about the mounting of `ContactActions`, which waits
   * for the full listing. The wish is therefore handed over when the details arrive, not when the
   * page first appears.
   */
  openChatOnMount?: boolean;
  showPhoneNumbersOnMount?: boolean;
  /** The listing is what a card knew of it: enough for the head of the page. */
  isHeadOnly?: boolean;
};

/**
 * The gallery and the header keep their place in the tree in both stages, so React updates them
 * when the full listing comes in and does not mount them anew.
 */
export const PetDetails = ({
  listing,
  info,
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
  // This is the user held in the app's state, not the advertiser, who is `listing.user`. The boost
  // decision is given both the listing and this user.
  const { user } = useContext(UserStateContext);
  const shouldShowBoost = useShouldShowBoost({ listing, user });
  // The result is used twice: one attribute is picked out of it for the header, and the whole of
  // it goes into the header's details together with the price.
  const highlighted = useListingHighlightedAttributes({ listing, t, marketplace });
  // This need not be a string, and the header gets it only if it is one; anything else becomes
  // undefined.
  const highlightedAttribute = getListingsSearchTileHighlightedAttribute(highlighted);

  // Undefined for a whole advert. The check also narrows the type, which is what allows
  // `petStatus`, `petId` and `petSlug` to be read. For a pet the header's slug is `petSlug`,
  // otherwise the listing's own.
  const pet = isPetListing(listing) ? listing : undefined;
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
        <PetFacts
          listing={listing}
          litterListing={litterListing}
          onLitterListLayout={onLitterListLayout}
          litterListRef={litterListRef}
        />
      )}
    </>
  );
};
