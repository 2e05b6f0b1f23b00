import { getShortDateDistance } from '@/shared-frontend/listings/dateDistance';
import { getLocalizeDateDistance } from '@/shared-frontend/listings/getLocalizeDateDistance';
import { setupTranslations, t } from '@/translations/i18n';

beforeAll(() => setupTranslations('en'));

test.each([
  ['2024-03-05T11:59:58Z', '2 seconds', 'Less than 1 month'],
  ['2024-03-05T12:00:00Z', '1 second', 'Less than 1 month'],
  ['2024-03-05T12:03:00Z', '1 second', 'Less than 1 month'],
  ['2024-03-05T09:00:00Z', '3 hours', 'Less than 1 month'],
  ['2024-02-14T12:00:00Z', '2 weeks', 'Less than 1 month'],
  ['2024-01-01T12:00:00Z', '2 months', '2 months'],
  ['2021-12-01T12:00:00Z', '2 years', '2 years, 3 months'],
])('since %s: %j, by months %j', (then, short, byMonths) => {
  const now = new Date('2024-03-05T12:00:00Z');
  const options = { isMonthYearFormat: true, lessThanOneMonthTranslationKey: 'lessThanOneMonth' };
  expect(getLocalizeDateDistance(getShortDateDistance(now, new Date(then)), t)).toBe(short);
  expect(getLocalizeDateDistance(getShortDateDistance(now, new Date(then), true), t, options)).toBe(byMonths);
});
