import { TZDate, tz } from '@date-fns/tz';
import { UTCDateMini } from '@date-fns/utc/date/mini';
import type { Duration, Locale } from 'date-fns';
import { add } from 'date-fns/add';
import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInHours } from 'date-fns/differenceInHours';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { differenceInMonths } from 'date-fns/differenceInMonths';
import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { differenceInWeeks } from 'date-fns/differenceInWeeks';
import { differenceInYears } from 'date-fns/differenceInYears';
import { format } from 'date-fns/format';
import { getUnixTime } from 'date-fns/getUnixTime';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { startOfDay } from 'date-fns/startOfDay';
import { sub } from 'date-fns/sub';

declare const calendar: unique symbol;
/** An instant whose year, month, day and hour are read in UTC. */
export type UTCDateTime = Date & { readonly [calendar]?: 'utc' };
/** An instant whose fields are read in the device's time zone, or in the zone that it was made with. */
export type LocalDateTime = Date & { readonly [calendar]?: 'local' };

export const ISO_8601_CALENDAR_DATE_FORMAT_STRING = 'yyyy-MM-dd';

const calendarDateShape = /^(?!0000)\d{4}-\d{2}-\d{2}$/;
const isoInUtc = /\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}.\d{3}Z/;
const isoWithOffset = /^\d{4}-\d{2}-\d{2}T([01]\d|2[0-3]):[0-5]\d:[0-5]\d[+-]([01]\d|2[0-3]):[0-5]\d$/;
const platformDateText =
  /^[A-Z][a-z]{2} [A-Z][a-z]{2} ([0-2]\d|3[01]) \d{4} ([01]\d|2[0-3]):[0-5]\d:[0-5]\d GMT[+-]\d{4}( \(.+\))?$/;

const validOrNull = <TDate extends Date>(date: TDate): TDate | null => (isValid(date) ? date : null);
// The full class would begin with three formatters of its own, slow to make.
const asUtc = (date: Date): UTCDateTime => new UTCDateMini(date.getTime());
// A zoned date writes its own offset; a plain one always writes UTC.
const toISOString = (date: Date): string => new Date(date.getTime()).toISOString();

const fromString = (text: string): UTCDateTime | null => validOrNull(new UTCDateMini(text));

const fromTimestamp = (timestamp: unknown): UTCDateTime | null => {
  if (typeof timestamp === 'number') return validOrNull(new UTCDateMini(timestamp));
  if (typeof timestamp !== 'string') return null;
  // biome-ignore lint/correctness/useParseIntRadix: "0x…" is read as hexadecimal.
  return validOrNull(new UTCDateMini(Number.parseInt(timestamp)));
};

const isTimestamp = (value: unknown): boolean =>
  ['string', 'number', 'boolean'].includes(typeof value) && value !== '' && !Number.isNaN(Number(value));

/** Lists read many of them, and reading by a pattern is slow. */
const getDateFromDateOnlyString = (text: string): UTCDateTime | null => {
  const date = calendarDateShape.test(text) ? fromString(text) : null;
  // Some engines take 30 February for 1 March.
  return date && toISOString(date).startsWith(text) ? date : null;
};

const isDateString = (text: string): boolean => getDateFromDateOnlyString(text) !== null;

const getDateFromIsoString = (text: string): UTCDateTime | null =>
  isoInUtc.test(text) || isoWithOffset.test(text) ? validOrNull(asUtc(parseISO(text))) : null;

const toUtcDateTime = (value: unknown): UTCDateTime | null => {
  if (value === undefined) return null;
  if (value === null || value === '') return new UTCDateMini(0);
  if (value instanceof Date) return validOrNull(asUtc(value));
  if (typeof value === 'number') return fromTimestamp(value);
  if (typeof value !== 'string') return null;
  if (isTimestamp(value)) return fromTimestamp(value);
  return getDateFromDateOnlyString(value) ?? getDateFromIsoString(value) ?? fromString(value);
};

const toLocalDateTimeCustomTZ = (
  value: unknown,
  { timezone }: { timezone: string },
): LocalDateTime | null => {
  const date = toUtcDateTime(value);
  if (!date) return null;
  return typeof value === 'string'
    ? new TZDate(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate(), timezone)
    : new TZDate(date.getTime(), timezone);
};

const difference =
  (inWholeUnits: (left: Date, right: Date) => number) =>
  (left: Date, right: Date): number =>
    isValid(left) && isValid(right) ? inWholeUnits(left, right) : Number.NaN;

const formatDate = (
  date: Date,
  pattern: string,
  { locale, inTimezone }: { locale?: Locale; inTimezone?: string } = {},
): string =>
  isValid(date) ? format(date, pattern, { locale, in: inTimezone ? tz(inTimezone) : undefined }) : '';

/**
 * Reads, compares and writes the many forms in which dates arrive. What it reads is in UTC; bad input gives null,
 * NaN or the empty text, never an exception.
 */
export const DateTime = {
  now: (): UTCDateTime => new UTCDateMini(),
  nowLocal: (): LocalDateTime => new Date(),

  fromString,
  fromTimestamp,
  fromDateToStringFormattedString: (text: string): UTCDateTime | null =>
    platformDateText.test(text) ? fromString(text) : null,
  toUtcDateTime,
  getDateFromIsoString,
  getDateFromDateOnlyString,
  isTimestamp,
  isDateString,

  localToUtcDateTime: asUtc,
  toLocalDateTime: (date: Date): LocalDateTime => new Date(date.getTime()),
  toLocalDateTimeCustomTZ,
  toUtcFromCustomTimezone: (text: string | null | undefined, timezone: string): UTCDateTime | null => {
    if (!text) return null;
    return toUtcDateTime(isDateString(text) ? toLocalDateTimeCustomTZ(text, { timezone }) : text);
  },
  /** The instant at which the written day begins in the zone. */
  fromDateInTzToUtc: (text: unknown, timezone: string): UTCDateTime | null => {
    const day = typeof text === 'string' ? getDateFromDateOnlyString(text) : null;
    if (!day) return null;
    const midnight = new TZDate(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate(), timezone);
    return validOrNull(asUtc(midnight));
  },
  formatIsoToDateStringInTz: (text: string, timezone: string): string => {
    if (isDateString(text)) return text;
    const date = new TZDate(text, timezone);
    return isValid(date) ? format(date, ISO_8601_CALENDAR_DATE_FORMAT_STRING) : text;
  },
  transformIsoToLocalDate: (value: string | number | Date | null | undefined): LocalDateTime | null => {
    if (!value) return null;
    return value instanceof Date ? value : validOrNull(new Date(value));
  },
  transformLocalDateToIso: (date: Date | null | undefined): string | null =>
    date && isValid(date) ? toISOString(date) : null,

  differenceInSeconds: difference(differenceInSeconds),
  differenceInMinutes: difference(differenceInMinutes),
  differenceInHours: difference(differenceInHours),
  differenceInDays: difference(differenceInDays),
  differenceInWeeks: difference(differenceInWeeks),
  differenceInMonths: difference(differenceInMonths),
  differenceInYears: difference(differenceInYears),
  add: <TDate extends Date>(date: TDate, duration: Duration): TDate | null =>
    isValid(date) ? add<TDate, TDate>(date, duration) : null,
  subtract: <TDate extends Date>(date: TDate, duration: Duration): TDate | null =>
    isValid(date) ? sub<TDate, TDate>(date, duration) : null,

  format: formatDate,
  formatByMarketplaceConfig: (
    date: Date,
    { dateFormat, dateLocale }: { dateFormat: string; dateLocale: Locale },
  ): string => formatDate(date, dateFormat, { locale: dateLocale }),
  formatToCalendarDate: (date: Date): string => format(date, ISO_8601_CALENDAR_DATE_FORMAT_STRING),

  getTimestampSeconds: (date: Date): number => getUnixTime(date),
  getTimestamp: (date: Date): number => date.getTime(),
  toISOString,
  getStartOfDay: <TDate extends Date>(date: TDate): TDate => startOfDay<TDate, TDate>(date),
  getLocalStartOfDay: <TDate extends Date>(date: TDate): TDate => startOfDay<TDate, TDate>(date),
};
