/*
 * Tests attribute values, which are stored as text, against the conditions of a search. satisfies
 * picks the kind of test from the condition, and isWithin does the comparing for both numbers and
 * ages, the latter after conversion to days.
 */
import {
  type AgeInput,
  type AgeRangeInput,
  AgeUnit,
  type InputMaybe,
  type ListingAttributeFilterInput,
} from '@/shared-common/schema.generated';
import { day } from '../../world/time';

type Range = {
  gt?: InputMaybe<number>;
  gte?: InputMaybe<number>;
  lt?: InputMaybe<number>;
  lte?: InputMaybe<number>;
};

/**
 * A bound that is null or undefined sets no limit. NaN is refused explicitly, since it would pass
 * when no bound is given.
 */
export const isWithin = (value: number, { gt, gte, lt, lte }: Range) =>
  !Number.isNaN(value) &&
  (gt == null || value > gt) &&
  (gte == null || value >= gte) &&
  (lt == null || value < lt) &&
  (lte == null || value <= lte);

/**
 * A month is a twelfth of the 365.25-day year.
 */
const daysOf = { [AgeUnit.Day]: 1, [AgeUnit.Week]: 7, [AgeUnit.Month]: 30.4375, [AgeUnit.Year]: 365.25 };
const inDays = (age?: InputMaybe<AgeInput>) => age && age.value * daysOf[age.unit];

const isAged = (days: number, { gt, gte, lt, lte }: AgeRangeInput) =>
  isWithin(days, { gt: inDays(gt), gte: inDays(gte), lt: inDays(lt), lte: inDays(lte) });

/** Whether one attribute, as text, satisfies one condition of a search. */
export const satisfies = (
  text: string | undefined,
  { value, integer, ages }: ListingAttributeFilterInput,
  now: number,
): boolean => {
  // The text may hold several values separated by commas, and one match is enough.
  if (value) return Boolean(text?.split(',').some((part) => value.includes(part)));
  if (text === undefined) return false;
  if (integer) return isWithin(Number(text), integer);
  // The text is read as a moment on the same scale as now, and the age is rounded down to whole
  // days. A lower bound of 8 weeks with gte thus needs 56 full days.
  if (ages) return ages.some((range) => isAged(Math.floor((now - Number(text)) / day), range));
  return true;
};
