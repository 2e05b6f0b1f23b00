import type { StyleProp, ViewStyle } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { LISTINGS_ROUTE } from '@/navigation/routes';
import { useRedirect } from '@/navigation/useRedirect';
import { useRequestPushNotifications } from '@/services/permissions/useRequestPushNotifications';
import { useAuth } from '@/services/session/useAuth';
import { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import type { ListingOstrellSource } from '@/shared-common/enums/ListingOstrellSource';
import { t } from '@/translations/i18n';
import { listingFavoritedAmplitudeEvent } from './favoriteEvents';
import { type FavoriteListing, useListingFavorite } from './useListingFavorite';

type Props = {
  listing: FavoriteListing & Parameters<typeof listingFavoritedAmplitudeEvent>[0]['listing'];
  style?: StyleProp<ViewStyle>;
  ostrellSource?: ListingOstrellSource;
};

export const ListingFavoriteButton = ({ listing, style, ostrellSource }: Props) => {
  const { isAuthorized, requireAuth } = useAuth();
  const { welcomePageRedirect } = useRedirect();
  const requestPushNotifications = useRequestPushNotifications();
  const { isFavorite, onFavoriteClick, loading, disabled } = useListingFavorite({
    requireAuth,
    notification: useNotification(),
    listing,
    onAddToFavorite: () => listingFavoritedAmplitudeEvent({ listing, ostrellSource }),
  });

  const press = () => {
    if (!isAuthorized)
      return welcomePageRedirect({
        previousRoute: LISTINGS_ROUTE.ListingsAll,
        ostrell_source: AuthOstrellSource.Favorite,
      });
    requestPushNotifications();
    onFavoriteClick();
  };

  return (
    <TouchableOpacity
      role="button"
      aria-label={t('listingTile:favourite')}
      aria-pressed={isFavorite}
      aria-busy={loading}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={press}
      className="size-[40px] items-center justify-center rounded-full bg-surface-background"
      style={style}
    >
      {loading ? (
        <Spinner colorClassName="accent-brand" />
      ) : (
        <BaseIcon
          name={isFavorite ? 'HeartFilled' : 'Heart'}
          style={{ fontSize: 24, color: colors['color-brand'] }}
        />
      )}
    </TouchableOpacity>
  );
};
