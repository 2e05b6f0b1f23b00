import type { Translate } from '@/shared-common/Translate';
import type { DateDistance } from '@/shared-frontend/listings/dateDistance';

export type DateDistanceOptions = {
  namespace?: string;
  onlyFirstUnit?: boolean;
  /** For a distance below the smallest unit; without it that reads as nothing. */
  emptyDistanceTranslationKey?: string;
  /** Stands before a distance into the future. */
  negativePrefixTranslationKey?: string;
  isMonthYearFormat?: boolean;
  lessThanOneMonthTranslationKey?: string;
};

export const getLocalizeDateDistance = (
  distance: DateDistance,
  translate: Translate,
  {
    namespace = 'common',
    onlyFirstUnit,
    emptyDistanceTranslationKey,
    negativePrefixTranslationKey,
    isMonthYearFormat,
    lessThanOneMonthTranslationKey,
  }: DateDistanceOptions = {},
) => {
  const translateKey = (key?: string, values?: Record<string, unknown>) =>
    key ? translate(`${namespace}:${key}`, values) : '';

  const units = Object.entries(distance);
  if (!units.length) return translateKey(emptyDistanceTranslationKey);
  if (isMonthYearFormat && !distance.month && !distance.year)
    return translateKey(lessThanOneMonthTranslationKey);

  const shown = (onlyFirstUnit ? units.slice(0, 1) : units).filter(([, count]) => count);
  const text = shown
    .map(([unit, count]) => `${Math.abs(count)} ${translateKey(unit, { count: Math.abs(count) })}`)
    .join(', ');
  const isAhead = shown.some(([, count]) => count < 0);
  return [isAhead && translateKey(negativePrefixTranslationKey), text].filter(Boolean).join(' ');
};
