import {
  type FilterChip,
  type FilterDefinition,
  FilterRenderAs,
  type SelectOption,
} from '@/shared-common/filters/FilterDefinition';
import type { NumberRange } from '@/shared-common/filters/ListingsFilters';
import { findRangeKey, integerOf } from '@/shared-common/filters/ranges';
import { makeAttributeKey } from '@/shared-common/keys/makeAttributeKey';

const MANY_ROOMS = 5;
const roomRanges = { [MANY_ROOMS]: { gte: MANY_ROOMS } };

/** A saved search brings a count back as a list of one text. */
const findRooms = (value: unknown) => {
  const held = Array.isArray(value) && value.length === 1 ? value[0] : value;
  const range = integerOf(held);
  if (range) return { count: findRangeKey(range, roomRanges), orMore: true };
  return held && (typeof held === 'number' || typeof held === 'string')
    ? { count: Number(held), orMore: false }
    : undefined;
};

export const rooms = {
  name: 'rooms',
  renderAs: FilterRenderAs.Select,
  title: makeAttributeKey('rooms'),
  injectEmptyOption: true,
  makeOptions: () => [
    ...[1, 2, 3, 4].map((value) => ({ key: 'common:room', value, isTranslated: false })),
    { key: 'attributes:roomsMore', value: MANY_ROOMS, isTranslated: false },
  ],
  valueToFilter: (value) =>
    Number(value) === MANY_ROOMS ? { integer: roomRanges[MANY_ROOMS] } : value || undefined,
  filterToValue: (value) => findRooms(value)?.count,
  transformFilterToUrl: (value) => findRooms(value)?.count,
  transformFilterToChips: (value, translate) => {
    const found = findRooms(value);
    if (!found) return [];
    const label = found.orMore
      ? translate('attributes:roomsMore')
      : translate('common:room', { count: found.count });
    return [{ key: 'rooms', label, filterName: 'rooms' }];
  },
} satisfies FilterDefinition;

/** Square metres. */
const livingAreas: Readonly<Record<number, NumberRange>> = {
  1: { lt: 20 },
  2: { gte: 20, lte: 49 },
  3: { gte: 50, lte: 99 },
  4: { gte: 100, lte: 199 },
  5: { gte: 200 },
};

const livingAreaOptions: SelectOption[] = [
  { key: '0 - 19㎡', value: 1, isTranslated: true },
  { key: '20㎡ - 49㎡', value: 2, isTranslated: true },
  { key: '50㎡ - 99㎡', value: 3, isTranslated: true },
  { key: '100㎡ - 199㎡', value: 4, isTranslated: true },
  { key: 'attributes:livingAreaMore', value: 5, isTranslated: false },
];

const findLivingArea = (value: unknown) => {
  const range = integerOf(value);
  return range && findRangeKey(range, livingAreas);
};

export const livingArea = {
  name: 'livingArea',
  renderAs: FilterRenderAs.Select,
  title: 'attributes:livingArea',
  injectEmptyOption: true,
  makeOptions: () => livingAreaOptions,
  valueToFilter: (value) => {
    const choice = Array.isArray(value)
      ? livingAreaOptions.find(({ key }) => key === value.join(' - '))?.value
      : value;
    const integer = livingAreas[Number(choice)];
    return integer && { integer };
  },
  filterToValue: findLivingArea,
  transformFilterToUrl: findLivingArea,
  transformFilterToChips: (value, translate): FilterChip[] => {
    const chosen = findLivingArea(value);
    return livingAreaOptions
      .filter((option) => option.value === chosen)
      .map(({ key, isTranslated }) => ({
        key: 'livingArea',
        label: isTranslated ? key : translate(key),
        filterName: 'livingArea',
      }));
  },
} satisfies FilterDefinition;
