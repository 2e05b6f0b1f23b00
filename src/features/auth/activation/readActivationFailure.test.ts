import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { readActivationFailure } from './readActivationFailure';

const refusal = (...errors: object[]) =>
  new CombinedGraphQLErrors({ errors: errors.map((error) => ({ message: '', ...error })) });

test.each<[string, unknown, ReturnType<typeof readActivationFailure>]>([
  [
    'a named error',
    refusal({ translationKey: 'user.actionTokenNotExists' }),
    { isExpired: false, titleKey: 'server:user.actionTokenNotExists' },
  ],
  [
    'a used link',
    refusal({ translationKey: 'user.actionTokenExpired' }),
    { isExpired: true, titleKey: 'server:user.actionTokenExpired' },
  ],
  [
    'a used link, named in the message alone',
    refusal({ translationKey: 'common.unexpectedError', message: [{ key: 'user.actionTokenExpired' }] }),
    { isExpired: true, titleKey: 'server:user.actionTokenExpired' },
  ],
  ['an unnamed error', refusal({}), { isExpired: false, titleKey: 'server:common.unexpectedError' }],
  [
    'no network',
    new TypeError('Network request failed'),
    { isExpired: false, titleKey: 'common:connectionLost' },
  ],
])('%s', (_name, failure, expected) => {
  expect(readActivationFailure(failure)).toEqual(expected);
});
