/*
 * Pins down how the answer to a code is sorted into signed in, second step, sign-up or signed out.
 * The table runs against a site with one intent, and the last test against a site with none. In
 * the sign-up cases the source decides whether the questions are skipped.
 */
import type { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import { type CodeOutcome, readCodeOutcome } from './readCodeOutcome';

const tokens = { accessToken: { token: 'a' }, refreshToken: { token: 'b' } };
const signedIn: CodeOutcome = { kind: 'signedIn', pair: { token: 'a', refreshToken: 'b' } };
const registration = { requiresSignup: true, registrationToken: 'r' };
const nameStep: CodeOutcome = {
  kind: 'signUp',
  step: {
    screen: 'NewLoginNameCollection',
    params: { registrationToken: 'r', selectedIntent: 'FindAPet', selectedType: 'Individual' },
  },
};
/**
 * No choices are filled in here, unlike in `nameStep`. `toEqual` ignores undefined properties, so
 * a key without a value would pass too.
 */
const choice = (screen: 'NewLoginUserIntent' | 'NewLoginUserType'): CodeOutcome => ({
  kind: 'signUp',
  step: { screen, params: { registrationToken: 'r' } },
});

/**
 * Taken from the function's own parameter, so the rows follow its type.
 */
type Answer = Parameters<typeof readCodeOutcome>[0];

// An incomplete answer, such as an access token alone, has to end as signed out rather than half
// signed in.
test.each<[string, Answer, AuthOstrellSource | undefined, CodeOutcome]>([
  ['tokens sign in', tokens, 'login', signedIn],
  ['so they do with the second step off', { ...tokens, twoFAFlow: 'OFF' }, 'login', signedIn],
  [
    'an account with a second step',
    { twoFAFlow: 'SMS', twoFAVerificationToken: 't' },
    'login',
    { kind: 'secondStep', step: { value: 'SMS', token: 't' } },
  ],
  ['a second step without its token', { twoFAFlow: 'EMAIL' }, 'login', { kind: 'signedOut' }],
  ['half a pair', { accessToken: { token: 'a' } }, 'login', { kind: 'signedOut' }],
  ['a new address from the chat', registration, 'chat_login_signup', nameStep],
  ['from a saved search', registration, 'saved_search', nameStep],
  ['from a heart', registration, 'favorite_login_signup', nameStep],
  ['from a new advert', registration, 'ad_create', choice('NewLoginUserIntent')],
  ['from nowhere', registration, undefined, choice('NewLoginUserIntent')],
  ['a new address without registration', { requiresSignup: true }, 'login', { kind: 'signedOut' }],
])('%s', (_name, answer, ostrell_source, outcome) => {
  // `as const` keeps the literal 'FindAPet' from widening to string.
  const marketplace = { userIntentOptions: { FindAPet: 'FindAPet' } as const };
  expect(readCodeOutcome(answer, { ostrell_source, marketplace })).toEqual(outcome);
});

test('a site without intents asks for the type of account at once', () => {
  const marketplace = { userIntentOptions: {} };
  expect(readCodeOutcome(registration, { marketplace })).toEqual(choice('NewLoginUserType'));
});
