import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { getDeviceLocale } from './getDeviceLocale';

let formatter: Intl.DateTimeFormat | undefined;

const makeFormatter = (locale: string) =>
  new Intl.DateTimeFormat(locale, { day: '2-digit', month: '2-digit', year: 'numeric' });

const getFormatter = () => {
  try {
    return makeFormatter(getDeviceLocale());
  } catch {
    // A locale with a script, such as "zh-HANT_TW".
    return makeFormatter('en-GB');
  }
};

/** A day as the device's owner writes it. Nothing for a date that is missing or can't be read. */
export const formatDate = (value: Date | string | number | null | undefined) => {
  if (value == null) return '';
  // A text without a time is a day of the calendar: `new Date` would move it by the device's time zone.
  const date = typeof value === 'string' ? parseISO(value) : new Date(value);
  if (!isValid(date)) return '';
  formatter ??= getFormatter();
  return formatter.format(date);
};
