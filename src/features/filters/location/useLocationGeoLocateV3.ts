import { useState } from 'react';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useIsMounted } from '@/mobile-ui-library/useIsMounted';
import type { LocationRecord } from '@/services/places/LocationRecord';
import type { LocationFilterValue } from '@/shared-common/filters/ListingsFilters';
import { marketplace } from '@/sites';
import { addRadiusToLocation } from './addRadiusToLocation';
import { useSearchLocationV3NearestLocation } from './useSearchLocationV3NearestLocation';

type Options = {
  filterName: string;
  setFilter: (name: string, value: LocationFilterValue) => void;
  notification: ReturnType<typeof useNotification>;
  /** Gets the name of where the phone is, and whether one can search there. */
  callback?: (text: string, isFound: boolean) => void;
};

/** Searches around the place where the phone is. */
export const useLocationGeoLocateV3 = ({ filterName, setFilter, notification, callback }: Options) => {
  const [isGeolocationLoading, setIsLoading] = useState(false);
  const isMounted = useIsMounted();
  const { onLocateMe } = useSearchLocationV3NearestLocation({ notification });

  return {
    isGeolocationLoading,
    handleOnLocateMe: async (here: LocationRecord | null) => {
      if (!here) return;
      setIsLoading(true);
      const place = await onLocateMe(here.coordinates);
      if (!isMounted()) return;
      setIsLoading(false);
      if (place) setFilter(filterName, addRadiusToLocation(place, marketplace));
      else if (place === null && !callback)
        notification.errorNotification('common:geolocation.positionUnavailable');
      callback?.(place ? (place.postalTown ?? '') : here.formatted, Boolean(place));
    },
  };
};
