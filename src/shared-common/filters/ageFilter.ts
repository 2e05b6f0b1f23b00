import { type FilterDefinition, FilterRenderAs } from '@/shared-common/filters/FilterDefinition';
import { isRecord } from '@/shared-common/filters/isRecord';
import { isSameValue } from '@/shared-common/filters/sortedJSONStringify';
import { type AgeRangeInput, AgeUnit } from '@/shared-common/schema.generated';

const days = (value: number) => ({ value, unit: AgeUnit.Day });

export const dateOfBirthAgeRanges: Readonly<Record<string, AgeRangeInput>> = {
  1: { lte: days(90) },
  2: { gte: days(91), lte: days(365) },
  3: { gte: days(366), lte: days(1094) },
  4: { gte: days(1095), lte: days(1825) },
  5: { gt: days(1825) },
};

const labels: Readonly<Record<string, string>> = {
  1: 'attributes:dateOfBirthOptions.first',
  2: 'attributes:dateOfBirthOptions.second',
  3: 'attributes:dateOfBirthOptions.third',
  4: 'attributes:dateOfBirthOptions.fourth',
  5: 'attributes:dateOfBirthOptions.fifth',
};

/** The choices that stand for the held ranges. Ranges that this filter doesn't offer have none. */
const findAgeKeys = (value: unknown) =>
  (isRecord(value) && Array.isArray(value.ages) ? value.ages : []).flatMap(
    (range) =>
      Object.keys(dateOfBirthAgeRanges).find((key) => isSameValue(dateOfBirthAgeRanges[key], range)) ?? [],
  );

export const dateOfBirth = {
  name: 'dateOfBirth',
  renderAs: FilterRenderAs.CheckboxList,
  title: 'attributes:ageRange',
  makeOptions: ({ translate }) =>
    Object.entries(labels).map(([value, label]) => ({ label: translate(label), value })),
  valueToFilter: (value) =>
    Array.isArray(value) ? { ages: value.flatMap((key) => dateOfBirthAgeRanges[key] ?? []) } : undefined,
  filterToValue: findAgeKeys,
  transformFilterToUrl: (value) => findAgeKeys(value).map(Number),
  transformFilterToChips: (value, translate) =>
    findAgeKeys(value).map((key) => ({
      key: `dateOfBirth-${key}`,
      label: translate(labels[key] ?? ''),
      filterName: 'dateOfBirth',
      value: dateOfBirthAgeRanges[key],
    })),
} satisfies FilterDefinition;
