/*
 * The location section of the filters: a town or a prompt for one, the distance, and the regions
 * to leave out. It keeps no copy of the location; each part reads it from the shared search
 * criteria and writes back a whole new value under name, spreading the old one so that the other
 * fields survive. A postal town decides between ChosenTown and LocationPrompt, so a search for a
 * county or country still shows the prompt, with that area's name in it.
 */
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { FILTER_ROUTE } from '@/navigation/routes';
import { isSearchLocation } from '@/shared-common/filters/locationFilter';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import type { LocationViewModel } from '../model/FilterViewModel';
import { FilterRow } from '../rows/FilterRow';
import { FilterTitle } from '../rows/FilterTitle';
import { useFiltersNavigation } from '../useFiltersNavigation';
import { ChosenTown } from './ChosenTown';
import { DistanceFilter } from './DistanceFilter';
import { FiltersLocationRegions } from './FiltersLocationRegions';
import { LocationPrompt } from './LocationPrompt';
import { getSearchLocationToDisplay } from './searchLocationNames';
import { useLocationGeoLocateV3 } from './useLocationGeoLocateV3';

type Props = Pick<LocationViewModel, 'title' | 'name' | 'radius' | 'searchLocationOptions'>;

export const LocationV3Filter = ({ title, name, radius, searchLocationOptions }: Props) => {
  const {
    filters: { location },
    setFilter,
  } = useListingsSearchCriteria();
  const { open } = useFiltersNavigation();
  const notification = useNotification();
  const { handleOnLocateMe, isGeolocationLoading } = useLocationGeoLocateV3({
    filterName: name,
    setFilter,
    value: location?.urlTree,
    notification,
  });
  // The location screen starts from currentValue, and writes its choice to the filter called
  // filterName.
  const edit = () => open(FILTER_ROUTE.Location, { filterName: name, currentValue: location });
  // Without a radius of its own the search counts as having the default one. At disabledValue the
  // regions are hidden, even if there are options for them.
  const isLocal = (location?.radius ?? radius.defaultValue) !== radius.disabledValue;

  return (
    <FilterRow>
      <FilterTitle className="mb-100">{title}</FilterTitle>
      {location?.postalTown ? (
        <ChosenTown town={location.postalTown} county={location.adminRegion2} onEdit={edit} />
      ) : (
        <LocationPrompt
          region={location && (getSearchLocationToDisplay(location) || location.country)}
          isLocating={isGeolocationLoading}
          onPress={edit}
          onLocateMe={handleOnLocateMe}
        />
      )}
      <DistanceFilter
        radius={radius}
        value={location?.radius}
        onRadiusChange={(value) =>
          // Another distance reaches other regions: what was left out of the old ones says nothing about them.
          setFilter(name, {
            ...location,
            radius: Number(value),
            ...(location?.exclude && { exclude: [] }),
          })
        }
      />
      {isLocal && searchLocationOptions.length > 0 && (
        <FiltersLocationRegions
          searchLocationOptions={searchLocationOptions}
          excludedRegions={location?.exclude ?? []}
          onExcludedRegionsChange={(exclude) => {
            // The exclusions are spread onto an existing place, so a change without one is
            // dropped.
            if (isSearchLocation(location)) setFilter(name, { ...location, exclude });
          }}
        />
      )}
    </FilterRow>
  );
};
