import { useDeferredValue } from 'react';
import { ScrollView, View } from 'react-native';
import { usePaymentKnownToShop } from '@/features/payments/usePaymentKnownToShop';
import { BaseRefreshControl } from '@/mobile-ui-library/base/BaseRefreshControl';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { NotFound } from '@/mobile-ui-library/NotFound';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { PetStatus } from '@/shared-common/schema.generated';
import { isPetListing } from '@/shared-frontend/listings/isPetListing';
import { marketplace, routing } from '@/sites';
import { t } from '@/translations/i18n';
import { makeDetailsMedia } from './data/makeDetailsMedia';
import { useListingDetailsBumpViewsCount } from './data/useListingDetailsBumpViewsCount';
import { usePayByPinEligibility } from './data/usePayByPinEligibility';
import type { ListingDetailsData, ListingDetailsParams, LitterPet } from './ListingRecord';
import { PetDetails } from './PetDetails';
import { SellerAndSimilar } from './SellerAndSimilar';
import { shouldShowPhoneNumberOnListingDetails } from './shouldShowPhoneNumberOnListingDetails';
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
  const pet = listing && isPetListing(listing) ? listing : undefined;
  const petId = pet?.petId;
  const payByPin = usePayByPinEligibility({ sellerUserId: listing?.user?.id ?? '', petId });
  usePaymentKnownToShop(pet?.petStatus === PetStatus.Reserved ? petId : undefined);
  useListingDetailsBumpViewsCount({ listingId: listing?.id, petId, isPetListingSearchEnabled });

  const isComplete = !loading && !payByPin.loading;
  // The head stands on the screen before the long rest is drawn, also when everything is there already.
  const isRestDrawn = useDeferredValue(isComplete, false);
  // Until the record comes, the page shows what the pressed card knew of it.
  const shown = listing ?? (loading ? head?.listing : undefined);

  if (!isComplete && !head) {
    return (
      <View className="flex-1 items-center justify-center bg-surface-background">
        <Spinner size="large" colorClassName="accent-brand" />
      </View>
    );
  }
  if (!shown) {
    return (
      <View className="flex-1 bg-surface-background">
        {error ? (
          <LoadFailed failure={error} isRetrying={isRefreshing} onRetry={refresh} />
        ) : (
          <NotFound message={t('common:emptyResults')} />
        )}
      </View>
    );
  }

  return (
    <ScrollView
      ref={scrollViewRef}
      className="bg-surface-background"
      showsVerticalScrollIndicator={false}
      refreshControl={<BaseRefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
    >
      <PetDetails
        listing={shown}
        isHeadOnly={!isRestDrawn}
        info={shown.generalInformation}
        media={
          (!listing && head?.media) ||
          makeDetailsMedia(shown, { isHLSEnabled, cardPicture: head?.media[0]?.thumbUri })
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
      {isRestDrawn && <SellerAndSimilar listing={shown} />}
    </ScrollView>
  );
};
