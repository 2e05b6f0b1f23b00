import { UTCDate } from '@date-fns/utc';
import { enGB } from 'date-fns/locale/en-GB';
import { enUS } from 'date-fns/locale/en-US';
import { inTimeZone } from '../../../scripts/tests/inTimeZone';
import { priceFormatterParts } from './carried/priceFormatterParts';
import { sumPrices } from './carried/sumPrices';
import { vatPriceFormatter } from './carried/vatPriceFormatter';
import { formatLocalizedDate } from './formatLocalizedDate';
import { getFormatter, priceFormatter, wholePriceFormatter } from './priceFormatter';
import { transformPriceFromCents } from './transformPriceFromCents';

const inPounds = (amount?: number) => priceFormatter('en', { amount }, 'GBP');
const inWholePounds = (amount?: number) => wholePriceFormatter('en', { amount }, 'GBP');

test.each([
  ['pence', inPounds(7.89), '£7.89'],
  ['thousands', inPounds(12345.6), '£12,345.60'],
  ['less than nothing', inPounds(-5), '-£5.00'],
  ['no amount', inPounds(), '£0.00'],
  ['no price', wholePriceFormatter('en', null, 'GBP'), '£0'],
  ['whole pounds', inWholePounds(7.89), '£8'],
  ['half a pound goes up', inWholePounds(2.5), '£3'],
  ['less than half goes down', inWholePounds(2.49), '£2'],
  [
    "the site's currency where the price names none",
    priceFormatter('en-US', { amount: 10 }, 'USD'),
    '$10.00',
  ],
  ["the price's own currency", priceFormatter('en', { amount: 10, currency: 'EUR' }, 'GBP'), '€10.00'],
  ['Dutch', wholePriceFormatter('nl', { amount: 1250 }, 'EUR'), '€\u00a01.250'],
  ['Swedish', wholePriceFormatter('sv', { amount: 45000 }, 'SEK'), '45\u00a0000\u00a0kr'],
])('price: %s', (_name, written, expected) => {
  expect(written).toBe(expected);
});

test.each([
  ['en', 'GBP'],
  ['en-US', 'USD'],
  ['nl', 'EUR'],
  ['it', 'EUR'],
  ['es', 'EUR'],
  ['sv', 'SEK'],
])('whole prices in %s look as the system writes them', (locale, currency) => {
  const system = getFormatter(locale, currency, { minimumFractionDigits: 0, maximumFractionDigits: 0 });
  for (const amount of [0, 7.5, 999, 999.5, 1250, 45000, 1234567, -5]) {
    expect(wholePriceFormatter(locale, { amount }, currency)).toBe(system.format(amount));
  }
});

test('a price splits into sign and number, a minus staying with the number', () => {
  expect(priceFormatterParts('en', { amount: 1007.89 }, 'GBP')).toEqual({
    full: '£1,007.89',
    sign: '£',
    number: '1,007.89',
  });
  expect(priceFormatterParts('en', { amount: -5 }, 'GBP')).toMatchObject({ sign: '£', number: '-5.00' });
});

test('a formatter is made once for each locale, currency and number of digits', () => {
  expect(getFormatter('en', 'GBP')).toBe(getFormatter('en', 'GBP', { minimumFractionDigits: 2 }));
  expect(getFormatter('en', 'GBP')).not.toBe(getFormatter('en', 'EUR'));
});

test.each([
  [789, undefined, 7.89],
  [1, undefined, 0.01],
  [undefined, undefined, 0],
  [null, 350, 350],
  ['500', undefined, 0],
])('%p cents, else %p, are %p', (value, fallback, expected) => {
  expect(transformPriceFromCents(value, fallback)).toBe(expected);
});

test('prices with VAT name net, gross and tax, and add up to the penny', () => {
  expect(vatPriceFormatter('en', { priceInclVat: 12, priceExclVat: 10 }, 'GBP')).toEqual({
    priceInclVat: '£12.00',
    priceExclVat: '£10.00',
    vat: '£2.00',
  });
  const sum = sumPrices({ priceExclVat: 0.1, currency: 'GBP', amountPerPet: 1 }, { priceExclVat: 0.2 });
  expect(sum).toEqual({ priceExclVat: 0.3, priceInclVat: 0, currency: 'GBP', amountPerPet: undefined });
});

describe('a date', () => {
  const british = { dateFormat: 'PP', dateLocale: enGB };

  test.each([
    ['British', '2026-01-17', british, '17 Jan 2026'],
    ['American', '2026-01-17', { dateFormat: 'PP', dateLocale: enUS }, 'Jan 17, 2026'],
    ['with a time', '2026-01-17T12:00:00.000Z', british, '17 Jan 2026'],
    ['as a time stamp', Date.UTC(2026, 0, 17, 12), british, '17 Jan 2026'],
    ['in UTC', new UTCDate(2026, 0, 17, 23, 59), british, '17 Jan 2026'],
  ])('%s', (_name, date, site, expected) => {
    for (const timeZone of ['Europe/Amsterdam', 'America/New_York']) {
      expect(inTimeZone(timeZone, () => formatLocalizedDate(date, site))).toBe(expected);
    }
  });

  test.each([undefined, null, '', 0])('%p is today', (date) => {
    jest.useFakeTimers({ now: new Date('2026-01-17T12:00:00Z') });
    expect(formatLocalizedDate(date, british)).toBe('17 Jan 2026');
    jest.useRealTimers();
  });
});
