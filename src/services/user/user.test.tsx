import type { PropsWithChildren } from 'react';
import { makeDevice, startApp } from '../session/testing/startApp';
import { setEmail, setUser } from './userActions';
import type { UserState } from './userReducer';

let toForeground = () => {};
jest.mock('@/platform/appState', () => ({
  appState: {
    current: () => 'active',
    onChange: (listener: (state: string) => void) => {
      toForeground = () => listener('active');
      return () => {
        toForeground = () => {};
      };
    },
  },
}));

jest.mock('@/platform/network', () => ({ subscribeToNetwork: () => () => {} }));

const device = makeDevice();
const app = startApp(device);
// Loaded after the app, so that both use the same React.
const { act, renderHook, waitFor } =
  require('@testing-library/react-native') as typeof import('@testing-library/react-native');
const { ApolloProvider } = require('@apollo/client/react') as typeof import('@apollo/client/react');
const { AuthContextController } =
  require('../session/AuthContextController') as typeof import('../session/AuthContextController');
const { UserContextController } =
  require('./UserContextController') as typeof import('./UserContextController');
const { inRecordTurn } = require('./inRecordTurn') as typeof import('./inRecordTurn');
const { useCatchUp } = require('./useCatchUp') as typeof import('./useCatchUp');
const { useStoreSurely } =
  require('../lost-answers/useStoreSurely') as typeof import('../lost-answers/useStoreSurely');
const { useUser } = require('./useUser') as typeof import('./useUser');
const { UserDispatchContext } = require('./userContexts') as typeof import('./userContexts');
const { useContext } = require('react') as typeof import('react');

const Providers = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={app.client}>
    <AuthContextController>
      <UserContextController>{children}</UserContextController>
    </AuthContextController>
  </ApolloProvider>
);

const draw = () => {
  const seen: string[] = [];
  const onError = jest.fn();
  const { result } = renderHook(
    () => {
      const user = useUser({ update: { onError } });
      const { isLoading, user: held }: UserState = user;
      const state = `${isLoading ? 'loading' : 'ready'}, ${held?.id ?? 'nobody'}`;
      if (seen.at(-1) !== state) seen.push(state);
      const { storeSurely } = useStoreSurely();
      return { ...user, catchUp: useCatchUp(), storeSurely, dispatch: useContext(UserDispatchContext) };
    },
    { wrapper: Providers },
  );
  const until = (state: string) => waitFor(() => expect(seen.at(-1)).toBe(state));
  return { result, seen, until, onError };
};

const signIn = (id: string) => act(() => app.startSession(device.api.issue(id)));

afterEach(() => act(() => app.endSession()));

test('a session brings its user, and takes it away', async () => {
  const { seen, until } = draw();
  await signIn('ann');
  await until('ready, ann');
  await act(() => app.endSession());
  await until('ready, nobody');
  expect(seen).toEqual([
    'loading, nobody',
    'ready, nobody',
    'loading, nobody',
    'ready, ann',
    'ready, nobody',
  ]);
});

test('a sign-out during the fetch leaves nobody, and the next user sees only their own', async () => {
  const { seen, until } = draw();
  const release = device.api.holdAnswers();
  await signIn('ann');
  await until('loading, nobody');
  await act(() => app.endSession());
  await signIn('bob');
  release();
  await until('ready, bob');
  expect(seen.join()).not.toContain('ann');
});

test('signing in as another user straight away changes the user', async () => {
  const { until } = draw();
  await signIn('ann');
  await until('ready, ann');
  await signIn('bob');
  await until('ready, bob');
});

test('a fetch that failed is made again when the app comes to the front', async () => {
  const { until } = draw();
  device.api.isOffline = true;
  await signIn('ann');
  await until('ready, nobody');
  device.api.isOffline = false;
  await act(toForeground);
  await until('ready, ann');
});

test('a fetch that failed is made again by itself after a while', async () => {
  const { until } = draw();
  device.api.isOffline = true;
  jest.useFakeTimers();
  await signIn('ann');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  device.api.isOffline = false;
  await act(() => jest.advanceTimersByTimeAsync(3000));
  jest.useRealTimers();
  await until('ready, ann');
});

test('a change shows once it is saved; a failed one keeps the user and reaches the caller', async () => {
  const { result, until, onError } = draw();
  await signIn('ann');
  await until('ready, ann');
  device.api.about = 'New';
  await act(() => result.current.updateUser({ variables: { input: {} } }));
  expect(result.current.user?.about).toBe('New');

  device.api.refusals.UpdateUser = 'user.notActive';
  const failure = await act(() =>
    result.current.updateUser({ variables: { input: {} } }).catch((error: Error) => error),
  );
  expect(failure).toMatchObject({ message: 'Refused' });
  expect(onError).toHaveBeenCalledTimes(1);
  expect(result.current.user?.about).toBe('New');
  device.api.refusals = {};
});

test.each(['refreshUser', 'updateUser'] as const)(
  'a late answer to %s takes nothing back that was stored since',
  async (name) => {
    const { result, until } = draw();
    await signIn('ann');
    await until('ready, ann');
    const ask = { refreshUser: 'GetMinimalUser', updateUser: 'UpdateUser' };
    const count = device.api.count(ask[name]);
    device.api.about = 'Old';
    const release = device.api.holdAnswers();
    let late: Promise<unknown> | undefined;
    const store = () => result.current.updateUser({ variables: { input: {} } });
    await act(async () => {
      late = name === 'updateUser' ? store() : result.current.refreshUser();
    });
    await waitFor(() => expect(device.api.count(ask[name])).toBe(count + 1));
    // What is asked from now on is answered at once.
    device.api.holdAnswers()();
    device.api.about = 'New';
    await act(() => result.current.storeSurely(store, () => false));
    release();
    await act(async () => late);
    expect(result.current.user?.about).toBe('New');
  },
);

test('what couldn’t be read is asked for at the next return, and no more once its person has gone', async () => {
  const { result, until } = draw();
  await signIn('ann');
  await until('ready, ann');
  const fail = async () => {
    device.api.isOffline = true;
    await act(() => result.current.catchUp());
    device.api.isOffline = false;
    return device.api.count('GetMinimalUser');
  };
  const before = await fail();
  await act(async () => toForeground());
  expect(device.api.count('GetMinimalUser')).toBe(before + 1);

  const last = await fail();
  await act(() => app.endSession());
  await act(async () => toForeground());
  expect(device.api.count('GetMinimalUser')).toBe(last);
});

test('a change whose answer gets lost is looked up for its own person alone', async () => {
  const { result, until } = draw();
  await signIn('ann');
  await until('ready, ann');
  const store = (change: () => Promise<unknown>) =>
    act(() =>
      result.current.storeSurely(change, ({ id }) => id === 'ann').catch((error: Error) => error.name),
    );
  const lose = () => Promise.reject(new Error('Network request failed'));
  expect(await store(lose)).toBe(true);
  const count = device.api.count('GetMinimalUser');
  const signOutAndLose = () => app.endSession().then(lose);
  expect(await store(signOutAndLose)).toBe('SessionEndedError');
  expect(device.api.count('GetMinimalUser')).toBe(count);
});

test('a change that hangs holds up its own person alone, and the next one isn’t made for another', async () => {
  await signIn('ann');
  const next = jest.fn(async () => {});
  let finish = () => {};
  const ended = [
    inRecordTurn(
      () =>
        new Promise<void>((resolve) => {
          finish = resolve;
        }),
    ),
    inRecordTurn(next),
  ];
  await signIn('bob');
  expect(await inRecordTurn(async () => 'stored')).toBe('stored');
  finish();
  for (const change of ended) await expect(change).rejects.toThrow('The session has ended');
  expect(next).not.toHaveBeenCalled();
});

test('a verified number shows with a new token, and not without one', async () => {
  const { result, until } = draw();
  await signIn('ann');
  await until('ready, ann');
  const number = () => result.current.user?.contactDetails?.phoneNumber?.number;
  expect(await act(() => result.current.setPhoneNumber({ number: '1' }))).toBe(true);
  expect(number()).toBe('1');
  device.api.isOffline = true;
  expect(await act(() => result.current.setPhoneNumber({ number: '2' }))).toBe(false);
  device.api.isOffline = false;
  expect(number()).toBe('1');
});

test('an action without a user is recorded and takes nothing down', async () => {
  const { result, until } = draw();
  await until('ready, nobody');
  app.records.length = 0;
  act(() => result.current.dispatch?.(setEmail('a@b.example')));
  act(() => result.current.dispatch?.(setUser()));
  expect(app.records).toContain('UserError');
  expect(result.current.user).toBeUndefined();
});
