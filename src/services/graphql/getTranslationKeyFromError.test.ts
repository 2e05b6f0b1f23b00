import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { getTranslationKeyFromError } from './getTranslationKeyFromError';

const refusal = (...errors: object[]) =>
  new CombinedGraphQLErrors({ errors: errors.map((error) => ({ message: '', ...error })) });

test.each([
  [
    'its own key',
    refusal({ translationKey: 'petPayment.instantPayoutNotAvailable' }),
    'petPayment:instantPayoutNotAvailable',
  ],
  [
    'the key of its extensions',
    refusal({ translationKey: null, extensions: { translationKey: 'a.b.c' } }),
    'a:b.c',
  ],
  ['a key that names its namespace', refusal({ translationKey: 'server:a.b' }), 'server:a.b'],
  ['an empty key', refusal({ translationKey: '' }), undefined],
  ['a key on its second error only', refusal({}, { translationKey: 'a.b' }), undefined],
  ['no answer', new Error('Failed to fetch'), undefined],
])('a refusal with %s', (_name, error, expected) => {
  expect(getTranslationKeyFromError(error)).toBe(expected);
});
