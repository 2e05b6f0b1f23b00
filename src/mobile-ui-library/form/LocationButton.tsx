import { use } from 'react';
import { logger } from '@/services/logger/logger';
import { PermissionsContext } from '@/services/permissions/PermissionsContext';
import { useRequestDevicePosition } from '@/services/permissions/useRequestDevicePosition';
import type { LocationRecord } from '@/services/places/LocationRecord';
import { useGeolocation } from '@/services/places/useGeolocation';
import { t } from '@/translations/i18n';
import { BaseIcon } from '../icon/BaseIcon';
import { Spinner } from '../loader/Spinner';
import { TouchableOpacity } from '../TouchableOpacity';
import { colors } from '../theme/theme';
import { useNotification } from '../toast/useNotification';
import { useIsMounted } from '../useIsMounted';

type Props = {
  /** Null when the maps service found no place or was out of reach. */
  onPress: (location: LocationRecord | null) => void;
  countryCode?: string;
};

/** Finds out where the phone is. */
export const LocationButton = ({ onPress, countryCode }: Props) => {
  const { isLoading } = use(PermissionsContext);
  const requestDevicePosition = useRequestDevicePosition();
  const { geolocate, loading } = useGeolocation({ countryCode });
  const { errorNotification } = useNotification();
  const isMounted = useIsMounted();

  const locate = async () => {
    const coordinates = await requestDevicePosition();
    if (!coordinates) return;
    const location = await geolocate({ coordinates });
    // Whoever has left meanwhile may have chosen another place.
    if (isMounted()) onPress(location);
  };
  const tellFailure = (error: unknown) => {
    errorNotification('server:common.unexpectedError');
    logger.recordError(error, 'LocationButtonGetPositionError');
  };

  return (
    <TouchableOpacity
      role="button"
      aria-label={t('common:geolocation.ariaMyLocation')}
      className="size-[28px] items-center justify-center rounded-full"
      onPress={() => locate().catch(tellFailure)}
    >
      {isLoading || loading ? (
        <Spinner colorClassName="accent-green-500" />
      ) : (
        <BaseIcon name="Gps" style={{ fontSize: 22, color: colors['green-500'] }} />
      )}
    </TouchableOpacity>
  );
};
