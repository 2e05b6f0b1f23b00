import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import { isRecord } from '@/shared-common/filters/isRecord';
import type { NumberRange } from '@/shared-common/filters/ListingsFilters';
import {
  lowerBound,
  makeRangeChips,
  pairToRange,
  RangeKey,
  upperBound,
} from '@/shared-common/filters/ranges';

const isPriceRange = (value: unknown): value is NumberRange =>
  isRecord(value) && Object.keys(RangeKey).some((bound) => value[bound] !== undefined);

/** In whole units of the site's currency, as typed. */
export const price = {
  name: 'price',
  renderAs: FilterRenderAs.Range,
  title: 'listings:price',
  getPrefix: ({ currency }) => currency.symbol,
  valueToFilter: (value) => pairToRange(value),

  filterToValue: (value) =>
    isPriceRange(value) && (value.gte ?? value.lte) !== undefined
      ? [String(value.gte ?? ''), String(value.lte ?? '')]
      : [],

  transformFilterToUrl: (value) =>
    isPriceRange(value) ? `${lowerBound(value) ?? ''},${upperBound(value) ?? ''}` : undefined,

  transformFilterToChips: (value, translate, { currency }) => {
    const range = isPriceRange(value) ? value : {};
    const label = (amount?: number) => amount && `${currency.symbol}${amount}`;
    return makeRangeChips(
      'price',
      { from: label(lowerBound(range)), to: label(upperBound(range)) },
      translate,
    );
  },
} satisfies FilterDefinition;
