import { definedEntries } from '@/shared-common/filters/definedEntry';
import type { FilterChip } from '@/shared-common/filters/FilterDefinition';
import { isRecord } from '@/shared-common/filters/isRecord';
import type { NumberRange } from '@/shared-common/filters/ListingsFilters';
import { isSameValue, sortedJSONStringify } from '@/shared-common/filters/sortedJSONStringify';
import type { Translate } from '@/shared-common/Translate';

export const RangeKey = { lte: 'lte', lt: 'lt', gte: 'gte', gt: 'gt' } as const;

/** A range that is none of those a filter offers. */
export class InvalidRange extends Error {
  override name = 'InvalidRange';
}

export const findRangeKey = (range: NumberRange, table: Readonly<Record<number, NumberRange>>) => {
  const entry = Object.entries(table).find(([, candidate]) => isSameValue(candidate, range));
  if (!entry) throw new InvalidRange(`Invalid range: ${sortedJSONStringify(range)}`);
  return Number(entry[0]);
};

/** The range of whole numbers that an attribute filter holds. */
export const integerOf = (value: unknown): NumberRange | undefined =>
  isRecord(value) && isRecord(value.integer) ? value.integer : undefined;

/** The two entries of a range widget as a range. An empty entry sets no bound, two set nothing. */
export const pairToRange = (pair: unknown, convert = (entry: number) => entry): NumberRange | undefined => {
  if (!Array.isArray(pair)) return undefined;
  const [gte, lte] = pair.map((entry) => (entry ? convert(Number(entry)) : undefined));
  return gte === undefined && lte === undefined ? undefined : definedEntries({ gte, lte });
};

export const lowerBound = ({ gt, gte }: NumberRange) => gt ?? gte;
export const upperBound = ({ lt, lte }: NumberRange) => lt ?? lte;

export const makeRangeChips = (
  filterName: string,
  { from, to }: { from?: string | 0; to?: string | 0 },
  translate: Translate,
): FilterChip[] => {
  const label =
    from && to
      ? `${from} - ${to}`
      : (from && `${translate('common:from')} ${from}`) || (to && `${translate('common:to')} ${to}`);
  return label ? [{ key: filterName, label, filterName }] : [];
};
