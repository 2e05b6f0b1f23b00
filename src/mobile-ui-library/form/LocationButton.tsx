import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';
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
import { useIsUnchanged } from '../useIsUnchanged';

type Props = {
  /** Null when the maps service found no place or was out of reach, which has been told then. */
  onPress: (location: LocationRecord | null) => void;
  countryCode?: string;
  /** What stands there now. A place that is found after it has changed comes too late. */
  value?: unknown;
  /** Something else beside it is on its way. In its place nothing may stand: it would forget what it looks for. */
  isBusy?: boolean;
};

/** Finds out where the phone is. Ends with a place or a word, unless one has left meanwhile. */
export const LocationButton = ({ onPress, countryCode, value, isBusy = false }: Props) => {
  const { isLoading } = use(PermissionsContext);
  const requestDevicePosition = useRequestDevicePosition();
  const { geolocate } = useGeolocation({ countryCode });
  const { errorNotification } = useNotification();
  const navigation = use(NavigationContext);
  const isWanted = useIsUnchanged(value);
  const [isLocating, setIsLocating] = useState(false);

  const tell = (key: string) => {
    if (isWanted() && navigation?.isFocused() !== false) errorNotification(key);
  };
  const locate = async () => {
    const coordinates = await requestDevicePosition();
    if (!coordinates) return tell('common:geolocation.permissionDenied');
    const location = await geolocate({ coordinates });
    if (!location) tell('common:geolocation.positionUnavailable');
    // Whoever has left meanwhile may have chosen another place.
    if (isWanted()) onPress(location);
  };
  const press = async () => {
    setIsLocating(true);
    await locate().catch((error) => {
      tell('server:common.unexpectedError');
      logger.recordError(error, 'LocationButtonGetPositionError');
    });
    setIsLocating(false);
  };

  return (
    <TouchableOpacity
      role="button"
      aria-label={t('common:geolocation.ariaMyLocation')}
      className="size-[28px] items-center justify-center rounded-full"
      aria-busy={isLocating || isBusy}
      disabled={isLocating || isBusy}
      onPress={press}
    >
      {isLoading || isLocating || isBusy ? (
        <Spinner colorClassName="accent-green-500" />
      ) : (
        <BaseIcon name="Gps" style={{ fontSize: 22, color: colors['green-500'] }} />
      )}
    </TouchableOpacity>
  );
};
