import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import { isRecord } from '@/shared-common/filters/isRecord';
import type { ExcludedRegion, LocationFilterValue } from '@/shared-common/filters/ListingsFilters';
import { AttributeValueUnit, makeValueToUnit } from '@/shared-common/filters/makeValueToUnit';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { SearchLocationV3Type } from '@/shared-common/schema.generated';
import type { Translate } from '@/shared-common/Translate';
import { makeSearchUrlQueryKeyTranslation } from '@/shared-common/urls/searchUrlWords';

export const isSearchLocation = (value: unknown): value is LocationFilterValue =>
  isRecord(value) && 'urlTree' in value;

/** A search over a whole region, which has no radius and no distances to sort by. */
export const isLocationCatalogueSearch = (location: unknown) =>
  isSearchLocation(location) && location.type !== SearchLocationV3Type.PostalTown;

const getOptionLabel = (
  kilometers: number,
  translate: Translate,
  { filters, units }: Pick<MarketplaceConfig, 'filters' | 'units'>,
) => {
  if (kilometers === filters.distance.nationwideRadius) return translate('listings:nationwide');
  const distance = makeValueToUnit(filters.distance.converter)(kilometers, AttributeValueUnit.Display);
  const unit = translate(`common:units.${units.distance.toLowerCase()}`, { count: distance });
  return translate('listings:withinDistanceWithUnit', { distance, unit });
};

/** Addresses have little room. */
const shortenExcludeJsonKeys = (exclude: ExcludedRegion[]) =>
  exclude.map(({ adminRegion1, adminRegion2 = [] }) => ({ ar1: adminRegion1, ar2: adminRegion2 }));

export const location = {
  name: 'location',
  renderAs: FilterRenderAs.Location,
  title: 'listings:location',

  getRadius: ({ marketplace, translate, location: place }) => {
    const { optionsV3, defaultRadius, nationwideRadius } = marketplace.filters.distance;
    return {
      name: 'radius',
      renderAs: FilterRenderAs.Select,
      options: [...optionsV3, nationwideRadius].map((value) => ({
        label: getOptionLabel(value, translate, marketplace),
        value,
      })),
      hidden: isLocationCatalogueSearch(place),
      disabled: !place,
      defaultValue: defaultRadius,
      disabledValue: nationwideRadius,
      injectEmptyOption: false,
    };
  },

  transformFilterToUrl: (value, translate) => {
    if (!isSearchLocation(value) || !value.urlTree) return undefined;
    const { urlTree, radius, exclude } = value;
    return {
      location: urlTree.slice(1, -1),
      ...(radius && { [makeSearchUrlQueryKeyTranslation(translate, 'distance')]: radius }),
      ...(exclude?.length && {
        [makeSearchUrlQueryKeyTranslation(translate, 'exclude')]: JSON.stringify(
          shortenExcludeJsonKeys(exclude),
        ),
      }),
    };
  },

  transformFilterToChips: (value, translate, marketplace) => {
    if (!isSearchLocation(value)) return [];
    const place = value.postalTown || value.adminRegion2 || value.adminRegion1;
    if (!place) return [];
    const chips = [{ key: 'location', label: place, filterName: 'location' }];
    if (value.radius && value.radius !== marketplace.filters.distance.defaultRadius)
      chips.push({
        key: 'radius',
        label: getOptionLabel(value.radius, translate, marketplace),
        filterName: 'location',
      });
    return chips;
  },
} satisfies FilterDefinition;
