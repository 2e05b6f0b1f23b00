import { useDeferredValue, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { formatGalleryMedia } from '@/features/listing-media/formatGalleryMedia';
import { BaseRefreshControl } from '@/mobile-ui-library/base/BaseRefreshControl';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { NotFound } from '@/mobile-ui-library/NotFound';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { usePerson } from '@/services/session/person';
import { getListingAge } from '@/shared-frontend/listings/getListingAge';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import { getPublicName } from '@/shared-frontend/users/getPublicName';
import { getUserLastActive } from '@/shared-frontend/users/getUserLastActive';
import { getUserMemberSince } from '@/shared-frontend/users/getUserMemberSince';
import { marketplace, routing } from '@/sites';
import { t } from '@/translations/i18n';
import { useListingDetailsBumpViewsCount } from './data/useListingDetailsBumpViewsCount';
import { usePayByPinEligibility } from './data/usePayByPinEligibility';
import { ListingDetailsWelfareBanner } from './ListingDetailsWelfareBanner';
import type { ListingDetailsData, ListingDetailsParams, ListingRecord, LitterPet } from './ListingRecord';
import { PetDetails } from './PetDetails';
import { ListingDetailsPedigree } from './pedigree/ListingDetailsPedigree';
import { ListingDetailsReportModal } from './report/ListingDetailsReportModal';
import { ListingReport } from './report/ListingReport';
import { PetOwner } from './seller/PetOwner';
import { useOpenUserProfile } from './seller/useOpenUserProfile';
import { shouldShowPhoneNumberOnListingDetails } from './shouldShowPhoneNumberOnListingDetails';
import { SimilarListings } from './similar/SimilarListings';
import { useScrollToComponent } from './useScrollToComponent';

type Props = Omit<ListingDetailsData, 'litter'> & { litterListing: LitterPet[] };

/** The page of an advert or of one pet, whichever the record is. */
export const ListingDetailsComponent = ({
  listing,
  head,
  loading,
  error,
  refresh,
  isRefreshing,
  litterListing,
}: Props) => {
  const { openChatOnMount, showPhoneNumbersOnMount, scrollToLitterList } =
    useUnwrapParams<ListingDetailsParams>();
  const { scrollViewRef, componentToScrollToRef, handleComponentLayout } = useScrollToComponent({
    isScrollEnabled: scrollToLitterList === true,
  });
  const isPetListingSearchEnabled = useFeatureFlag(FeatureFlags.PetListingSearch);
  const isHLSEnabled = useFeatureFlag(FeatureFlags.HLSVideoPlayerEnabled);
  const petId = listing && isPetListing(listing) ? listing.petId : undefined;
  const payByPin = usePayByPinEligibility({ sellerUserId: listing?.user?.id ?? '', petId });
  useListingDetailsBumpViewsCount({ listingId: listing?.id, petId, isPetListingSearchEnabled });

  const isWaiting = loading || payByPin.loading;
  // The head stands on the screen before the long rest is drawn, also when everything is there already.
  const isHeadOnly = !useDeferredValue(!isWaiting, false);
  const shown = listing ?? (loading ? head?.listing : undefined);
  if (isWaiting && !head) {
    return (
      <View className="flex-1 items-center justify-center bg-surface-background">
        <Spinner size="large" colorClassName="accent-brand" />
      </View>
    );
  }
  if (!shown)
    return (
      <View className="flex-1 bg-surface-background">
        {error ? (
          <LoadFailed failure={error} isRetrying={isRefreshing} onRetry={refresh} />
        ) : (
          <NotFound message={t('common:emptyResults')} />
        )}
      </View>
    );

  return (
    <ScrollView
      ref={scrollViewRef}
      className="bg-surface-background"
      showsVerticalScrollIndicator={false}
      refreshControl={<BaseRefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      <PetDetails
        listing={shown}
        isHeadOnly={isHeadOnly}
        info={shown.generalInformation}
        listingAge={getListingAge(shown, t)}
        media={
          (!listing && head?.media) ||
          formatGalleryMedia(shown.images, shown.videos, {
            motherOriginalImage: shown.motherImage?.originalImage,
            isHLSEnabled,
          })
        }
        userId={shown.user?.id}
        showPhoneNumber={shouldShowPhoneNumberOnListingDetails({
          listing: shown,
          shouldShowPhoneNumberForRescue: marketplace.shouldShowPhoneNumberForRescue,
        })}
        litterListing={litterListing}
        listingLocation={shown.locationV3?.postalTown}
        onLitterListLayout={handleComponentLayout}
        litterListRef={componentToScrollToRef}
        routingPath={isPetListing(shown) ? routing.petDetails : routing.listingDetails}
        shouldShowReserveButton={payByPin.isEligible}
        openChatOnMount={openChatOnMount}
        showPhoneNumbersOnMount={showPhoneNumbersOnMount}
      />
      {!isHeadOnly && <BelowDetails listing={shown} />}
    </ScrollView>
  );
};

const BelowDetails = ({ listing }: { listing: ListingRecord }) => {
  const [isReportOpen, setIsReportOpen] = useState(false);
  const { user: seller, slug, locationV3 } = listing;
  const openProfile = useOpenUserProfile(seller?.id);
  const { id: reporterId = 'nobody' } = usePerson();
  return (
    <>
      <ListingDetailsPedigree listing={listing} />
      <View className="gap-300 px-300 pt-400 pb-300">
        <PetOwner
          lastActive={getUserLastActive(seller, t)}
          memberSince={getUserMemberSince(seller, t, { useMonthYearFormat: true })}
          profileImage={seller?.profileImage}
          name={getPublicName(seller)}
          listingsCount={seller?.activeListingsCount}
          onUserProfilePress={openProfile}
          userId={seller?.id}
          license={seller?.license}
          location={locationV3?.postalTown}
          isUserIdentityVerified={seller?.isUserIdentityVerified}
          user={seller}
          showMessageButton={!seller?.contactDetails?.phoneCallsOnly}
        />
        <ListingReport openModal={() => setIsReportOpen(true)} />
        {marketplace.welfareBanner.enabled && <ListingDetailsWelfareBanner />}
      </View>
      {!isPetListing(listing) && slug && (
        <SimilarListings
          slug={slug}
          title={
            <TextH3PalmMedium role="heading" className="px-300">
              {t('listingDetails:similarListings')}
            </TextH3PalmMedium>
          }
        />
      )}
      <ListingDetailsReportModal
        // What one person has typed, or was filled in for them, is nobody else's.
        key={reporterId}
        listing={listing}
        isVisible={isReportOpen}
        closeModal={() => setIsReportOpen(false)}
      />
    </>
  );
};
