import { useState } from 'react';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useIsUnchanged } from '@/mobile-ui-library/useIsUnchanged';
import type { LocationRecord } from '@/services/places/LocationRecord';
import type { LocationFilterValue } from '@/shared-common/filters/ListingsFilters';
import { marketplace } from '@/sites';
import { addRadiusToLocation } from './addRadiusToLocation';
import { useSearchLocationV3NearestLocation } from './useSearchLocationV3NearestLocation';

type Options = {
  filterName: string;
  setFilter: (name: string, value: LocationFilterValue) => void;
  /** The place that stands there now, or is being typed. One that is found after it has changed comes too late. */
  value?: string | null;
  notification: ReturnType<typeof useNotification>;
  /** Gets the name of where the phone is, and whether one can search there. */
  callback?: (text: string, isFound: boolean) => void;
};

/** Searches around the place where the phone is. */
export const useLocationGeoLocateV3 = ({ filterName, setFilter, value, notification, callback }: Options) => {
  const [isGeolocationLoading, setIsLoading] = useState(false);
  const isWanted = useIsUnchanged(value);
  const { onLocateMe } = useSearchLocationV3NearestLocation({ notification });

  return {
    isGeolocationLoading,
    handleOnLocateMe: async (here: LocationRecord | null) => {
      if (!here || !isWanted()) return;
      setIsLoading(true);
      const place = await onLocateMe(here.coordinates);
      setIsLoading(false);
      if (!isWanted()) return;
      if (place) setFilter(filterName, addRadiusToLocation(place, marketplace));
      else if (place === null && !callback)
        notification.errorNotification('common:geolocation.positionUnavailable');
      callback?.(place ? (place.postalTown ?? '') : here.formatted, Boolean(place));
    },
  };
};
