import { StackActions, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { getListingIdentifier } from '@/features/listing-tile/ListingCard';
import { ListingTile } from '@/features/listing-tile/ListingTile';
import { listingNavigate } from '@/features/listing-tile/listingNavigate';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { Pagination } from '@/mobile-ui-library/pagination/Pagination';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';
import { t } from '@/translations/i18n';
import type { ProfileUser } from '../ProfileUser';
import { useUserDetailsListings } from './useUserDetailsListings';

type Props = { user: ProfileUser; onPageTurn?: () => void };

export const UserDetailsListingsList = ({ user, onPageTurn }: Props) => {
  const navigation = useNavigation();
  const isPetListingSearchEnabled = useFeatureFlag(FeatureFlags.PetListingSearch);
  const { listings, loading, failure, retry, page, totalPages, totalCount, onPageChange } =
    useUserDetailsListings({ user, isPetListingSearchEnabled });
  if (!totalCount && loading) return <FirstLoad />;
  if (!totalCount && !failure) return null;

  const open = (listing: (typeof listings)[number]) =>
    listingNavigate({
      listing,
      navigateFunction: (route, params) => navigation.dispatch(StackActions.push(route, params)),
    });
  return (
    <View testID="user-details-listings-list" className="gap-300 bg-surface-background px-300 py-400">
      {totalCount > 0 && (
        <TextH3PalmMedium role="heading">
          {t('userProfile:adverts.activeAdverts', { count: totalCount })}
        </TextH3PalmMedium>
      )}
      {listings.map((listing) => (
        <ListingTile
          key={getListingIdentifier(listing)}
          listing={listing}
          source={ListingOstrellSource.Profile}
          onPress={() => open(listing)}
        />
      ))}
      {failure && <LoadFailed failure={failure} onRetry={retry} />}
      {totalCount > 0 && (listings.length > 0 || failure) && (
        <Pagination
          page={page}
          totalPages={totalPages}
          onPageChange={(next) => {
            onPageChange(next);
            onPageTurn?.();
          }}
        />
      )}
      {loading && <BusyVeil />}
    </View>
  );
};

const FirstLoad = () => (
  <View className="items-center bg-surface-background py-500">
    <Spinner size="large" colorClassName="accent-brand" />
  </View>
);
