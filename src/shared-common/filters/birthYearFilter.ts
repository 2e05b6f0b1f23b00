import { definedEntries } from '@/shared-common/filters/definedEntry';
import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import {
  integerOf,
  lowerBound,
  makeRangeChips,
  pairToRange,
  upperBound,
} from '@/shared-common/filters/ranges';

const OLDEST_AGE = 38;

const thisYear = () => new Date().getFullYear();
const toAge = (year?: number) => (year ? thisYear() - year : undefined);

/** People choose ages, the search takes years of birth: the lowest age is the latest year. */
export const birthYear = {
  name: 'birthYear',
  renderAs: FilterRenderAs.Range,
  title: 'attributes:birthYear',
  maxValue: OLDEST_AGE,

  valueToFilter: (value, _marketplace, { shouldConvertToUnit } = { shouldConvertToUnit: true }) => {
    const range = pairToRange(value, (entry) =>
      shouldConvertToUnit ? thisYear() - Math.min(Math.round(entry), OLDEST_AGE) : Math.round(entry),
    );
    return range && { integer: definedEntries({ lte: range.gte, gte: range.lte }) };
  },

  filterToValue: (value) => {
    const years = integerOf(value);
    return years ? [String(toAge(years.lte) ?? ''), String(toAge(years.gte) ?? '')] : [];
  },

  transformFilterToUrl: (value) => {
    const years = integerOf(value);
    return years && `${upperBound(years) ?? ''},${lowerBound(years) ?? ''}`;
  },

  transformFilterToChips: (value, translate) => {
    const { lte, gte } = integerOf(value) ?? {};
    const label = (age?: number) => age && `${age} ${translate('common:year', { count: age })}`;
    return makeRangeChips('birthYear', { from: label(toAge(lte)), to: label(toAge(gte)) }, translate);
  },
} satisfies FilterDefinition;
