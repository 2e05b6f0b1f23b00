import { enGB, nl } from 'date-fns/locale';
import { inTimeZone } from '../../scripts/tests/inTimeZone';
import { DateTime } from './DateTime';

const iso = (date: Date | null) => date && DateTime.toISOString(date);
const amsterdam = { timezone: 'Europe/Amsterdam' };

describe.each(['Europe/Amsterdam', 'America/New_York'])('on a device in %s', (zone) => {
  const onDevice = (check: () => void) => () => inTimeZone(zone, check);

  test.each([
    ['nothing', undefined, null],
    ['null', null, '1970-01-01T00:00:00.000Z'],
    ['the empty text', '', '1970-01-01T00:00:00.000Z'],
    ['zero', 0, '1970-01-01T00:00:00.000Z'],
    ['a time stamp', 1709596800000, '2024-03-05T00:00:00.000Z'],
    ['a time stamp as text', '1709596800000', '2024-03-05T00:00:00.000Z'],
    ['a year, which is a time stamp too', '2024', '1970-01-01T00:00:02.024Z'],
    ['a calendar date', '2024-03-05', '2024-03-05T00:00:00.000Z'],
    ['an ISO text', '2024-03-05T10:00:00.000Z', '2024-03-05T10:00:00.000Z'],
    ['an ISO text with an offset', '2024-03-05T11:00:00+01:00', '2024-03-05T10:00:00.000Z'],
    ['an ISO text without milliseconds', '2024-03-05T10:00:00Z', '2024-03-05T10:00:00.000Z'],
    ['a date', new Date(5), '1970-01-01T00:00:00.005Z'],
    ['an invalid date', new Date(Number.NaN), null],
    ['a day that no month has', '2024-02-31x', null],
    ['a truth value', true, null],
    ['a record', {}, null],
    ['words', 'soon', null],
  ])('%s is read as the same instant', (_case, value, expected) => {
    expect(inTimeZone(zone, () => iso(DateTime.toUtcDateTime(value)))).toBe(expected);
  });

  test(
    'a date of birth has the same day and age in every form',
    onDevice(() => {
      const now = new Date('2026-03-04T23:30:00Z');
      for (const value of ['2024-03-05', '2024-03-05T00:00:00.000Z', 1709596800000]) {
        const birth = DateTime.toUtcDateTime(value) ?? now;
        expect(DateTime.formatToCalendarDate(birth)).toBe('2024-03-05');
        expect(DateTime.differenceInYears(now, birth)).toBe(1);
      }
    }),
  );

  test(
    'a calendar date begins at midnight of the zone it is meant for',
    onDevice(() => {
      expect(iso(DateTime.fromDateInTzToUtc('2024-03-05', 'Europe/Amsterdam'))).toBe(
        '2024-03-04T23:00:00.000Z',
      );
      expect(iso(DateTime.toLocalDateTimeCustomTZ('2024-03-05', amsterdam))).toBe('2024-03-04T23:00:00.000Z');
      expect(iso(DateTime.toUtcFromCustomTimezone('2024-03-05', 'Europe/Amsterdam'))).toBe(
        '2024-03-04T23:00:00.000Z',
      );
      expect(DateTime.fromDateInTzToUtc('2024-13-05', 'Europe/Amsterdam')).toBeNull();
    }),
  );

  test(
    'a date is written in the calendar that is asked for',
    onDevice(() => {
      const evening = DateTime.fromString('2024-03-04T23:30:00Z') ?? new Date();
      expect(DateTime.format(evening, 'yyyy-MM-dd')).toBe('2024-03-04');
      expect(DateTime.format(evening, 'yyyy-MM-dd', { inTimezone: 'Europe/Amsterdam' })).toBe('2024-03-05');
      expect(DateTime.formatIsoToDateStringInTz('2024-03-04T23:30:00Z', 'Europe/Amsterdam')).toBe(
        '2024-03-05',
      );
      expect(DateTime.formatByMarketplaceConfig(evening, { dateFormat: 'PP', dateLocale: nl })).toBe(
        '4 mrt. 2024',
      );
      expect(iso(DateTime.getStartOfDay(evening))).toBe('2024-03-04T00:00:00.000Z');
    }),
  );
});

test.each([
  ['yyyy-MM-dd in full', '2024-03-05', true],
  ['short parts', '24-3-5', false],
  ['a month without that day', '2024-02-31', false],
])('isDateString: %s', (_case, text, expected) => {
  expect(DateTime.isDateString(text)).toBe(expected);
});

test('bad input gives null, NaN, the empty text or itself', () => {
  const invalid = new Date(Number.NaN);
  expect(DateTime.differenceInWeeks(invalid, new Date())).toBeNaN();
  expect(DateTime.add(invalid, { days: 1 })).toBeNull();
  expect(DateTime.formatByMarketplaceConfig(invalid, { dateFormat: 'PP', dateLocale: enGB })).toBe('');
  expect(DateTime.formatIsoToDateStringInTz('soon', 'Europe/Amsterdam')).toBe('soon');
  expect(DateTime.transformIsoToLocalDate('')).toBeNull();
  expect(DateTime.transformLocalDateToIso(invalid)).toBeNull();
});

test('the text that the platform writes of a date is read back, without ever hanging', () => {
  const text = 'Tue Mar 05 2024 10:00:00 GMT+0100 (Central European Standard Time)';
  expect(iso(DateTime.fromDateToStringFormattedString(text))).toBe('2024-03-05T09:00:00.000Z');
  expect(DateTime.fromDateToStringFormattedString(`${text.slice(0, 33)}${' (a)'.repeat(5000)}!`)).toBeNull();
  expect(DateTime.fromDateToStringFormattedString('2024-03-05')).toBeNull();
});
