import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

const INCLUDED = 'included';

export const isTransportIncluded = (value: unknown) => Array.isArray(value) && value.includes(INCLUDED);

/** Transport matters once somebody looks around a place. */
const isTransportationFilterAvailable = ({ location }: ListingsFilters, { filters }: MarketplaceConfig) =>
  Boolean(location) && filters.transportation.enabled;

export const transportation = {
  name: 'transportation',
  renderAs: FilterRenderAs.CheckboxList,
  title: 'filters:includeTransportTitle',
  visibleOptions: 1,
  showCondition: isTransportationFilterAvailable,
  makeOptions: ({ translate, marketplace }) =>
    marketplace.filters.transportation.enabled
      ? [{ label: translate('filters:includeTransportedLabel'), value: INCLUDED }]
      : [],
  valueToFilter: (value) => (isTransportIncluded(value) ? [INCLUDED] : undefined),
  filterToValue: (value) => (isTransportIncluded(value) ? [INCLUDED] : []),
  transformFilterToUrl: (value) => (isTransportIncluded(value) ? INCLUDED : undefined),
  transformFilterToChips: (value, translate) =>
    isTransportIncluded(value)
      ? [
          {
            key: 'transportation',
            label: translate('filters:includeTransportTitle'),
            filterName: 'transportation',
            value: INCLUDED,
          },
        ]
      : [],
} satisfies FilterDefinition;
