/*
 * Checks the reply-time texts on both sides of their bounds, against the English strings, which
 * have to be set up first.
 */
import { getMemberResponseTime } from '@/shared-frontend/users/getMemberResponseTime';
import { setupTranslations, t } from '@/translations/i18n';

beforeAll(() => setupTranslations('en'));

test.each([
  [undefined, undefined],
  [0, undefined],
  [-5, undefined],
  [3600, 'Replies within 1 hour'],
  [3601, 'Replies within 2 hours'],
  [86400, 'Replies within 24 hours'],
  [86401, 'Replies within 1 day'],
])('%s seconds: %s', (seconds, text) => {
  expect(getMemberResponseTime(t, seconds)).toBe(text);
});
