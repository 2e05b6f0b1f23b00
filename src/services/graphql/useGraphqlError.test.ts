import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { renderHook } from '@testing-library/react-native';
import { TimeoutError } from 'rxjs';
import { setupTranslations, t } from '@/translations/i18n';
import type { ServerGraphQLError } from './serverErrors';
import { useGraphqlError } from './useGraphqlError';

beforeAll(() => setupTranslations('en'));

const failure = (...errors: ServerGraphQLError[]) =>
  new CombinedGraphQLErrors({ errors: errors as unknown as { message: string }[] });

const unknown = ['common:unknownError', undefined];
const connectionLost = ['common:connectionLost', undefined];
const generic = 'common.unexpectedError';
const expired = { key: 'user.actionTokenExpired', values: { a: 1 } };
const expiredToast = ['server:user.actionTokenExpired', { a: 1 }];

test.each<[string, unknown, unknown[][]]>([
  ['a named error', failure({ translationKey: 'user.isBlocked' }), [['server:user.isBlocked', undefined]]],
  [
    'a name that has its namespace',
    failure({ translationKey: 'server:user.isBlocked' }),
    [['server:user.isBlocked', undefined]],
  ],
  [
    'a general name with a key in its message',
    failure({ translationKey: generic, message: expired }),
    [expiredToast],
  ],
  [
    'a message that is a list',
    failure({ translationKey: generic, message: [expired, 'more'] }),
    [expiredToast],
  ],
  ['a general name alone', failure({ translationKey: generic, message: 'Oh' }), [unknown]],
  [
    'a key in the message alone',
    failure({ translationKey: null, message: expired }),
    [['common:unknownError', { a: 1 }]],
  ],
  [
    'values of its own',
    failure({ translationKey: generic, message: expired, values: { b: 2 } }),
    [['server:user.actionTokenExpired', { b: 2 }]],
  ],
  ['a name without a text', failure({ translationKey: 'no.such.text' }), [unknown]],
  [
    'two errors',
    failure({ translationKey: 'user.isBlocked' }, { translationKey: generic }),
    [['server:user.isBlocked', undefined], unknown],
  ],
  ['one error without a name', failure({ translationKey: 'user.isBlocked' }, { message: 'Oh' }), [unknown]],
  ['a phone without network', new TypeError('Network request failed'), [connectionLost]],
  ['a browser without network', new TypeError('Failed to fetch'), [connectionLost]],
  ['an answer that never came', new TimeoutError(), [connectionLost]],
  ['a mistake of our own', new TypeError('undefined is not a function'), [unknown]],
  ['a request that a sign-out cut off', Object.assign(new Error(), { name: 'Invariant Violation' }), []],
])('toasts for %s', (_name, error, expected) => {
  const notify = jest.fn();
  const { result } = renderHook(() => useGraphqlError(t, notify));
  result.current.toastOnError(error);
  expect(notify.mock.calls.map(([key, { i18nVariables }]) => [key, i18nVariables])).toEqual(expected);
  for (const [, { timeToLive }] of notify.mock.calls) expect(timeToLive).toBe(10_000);
});

test('a form gets each error at its field, and a toast for those without one', () => {
  const notify = jest.fn();
  const form = { setError: jest.fn() };
  const fieldMapping = { 'user.isBlocked': 'email' };
  const { result } = renderHook(() => useGraphqlError(t, notify, { form, fieldMapping }));
  result.current.proxyErrorToForm(
    failure({ translationKey: 'user.isBlocked' }, { translationKey: 'no.such.text' }, { message: 'Oh' }),
  );
  expect(form.setError.mock.calls.map(([field]) => field)).toEqual(['email', '_general']);
  expect(notify).toHaveBeenCalledTimes(1);
});
