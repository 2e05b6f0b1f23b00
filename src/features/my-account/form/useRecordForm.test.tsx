import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { print } from 'graphql';
import type { PropsWithChildren } from 'react';
import { of, throwError } from 'rxjs';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { subscribeToNetwork } from '@/platform/network';
import { fillSelection } from '@/services/session/testing/fillSelection';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { UserDispatchContext } from '@/services/user/userContexts';
import { useRecordForm } from './useRecordForm';

let mockReport: Parameters<typeof subscribeToNetwork>[0] = () => {};
jest.mock('@/platform/network', () => ({
  subscribeToNetwork: (listener: typeof mockReport) => {
    mockReport = listener;
    return () => {};
  },
}));

type Values = { about: string; place: string };
type Send = Parameters<ReturnType<typeof useRecordForm<Values>>['save']>[0];

const lost = new Error('Network request failed');
const refusal = new CombinedGraphQLErrors({ errors: [{ message: 'refused' }] });
const makeRecord = (about: string, street = 'Mill Lane') =>
  ({ __typename: 'User', id: 'ann', about, contactDetails: { location: { street } } }) as MinimalUserFragment;

/** What the server has; nothing where it can't be reached. */
let stored: MinimalUserFragment | undefined;
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(({ query }) =>
    stored ? of({ data: fillSelection(print(query), { me: stored }) }) : throwError(() => lost),
  ),
});
const dispatch = jest.fn();
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>
    <UserDispatchContext value={dispatch}>{children}</UserDispatchContext>
  </ApolloProvider>
);

const draw = () => {
  stored = makeRecord('Old');
  const user = stored;
  const graphqlErrorNotification = jest.fn();
  const { result } = renderHook(
    () =>
      useRecordForm<Values>({
        user,
        toValues: ({ about, contactDetails }) => ({
          about: about ?? '',
          place: contactDetails?.location?.street ?? '',
        }),
        notification: { graphqlErrorNotification } as unknown as ReturnType<typeof useNotification>, // all it calls
      }),
    { wrapper },
  );
  return {
    result,
    tell: graphqlErrorNotification,
    write: (name: keyof Values, text: string) => act(() => result.current.form.setValue(name, text)),
    save: (send: Send) =>
      result.current.save(send).then(
        () => 'saved',
        () => 'failed',
      ),
  };
};

test.each([
  ['refused', refusal, makeRecord('Old'), 'failed', 'Old'],
  ['refused after this part of it went through', refusal, makeRecord('New'), 'failed', 'New'],
  ['lost on its way there', lost, makeRecord('Old'), 'failed', 'Old'],
  ['stored, and only its answer lost', lost, makeRecord('New'), 'saved', 'New'],
  ['lost, and the record can’t be read', lost, undefined, 'failed', undefined],
])('a save that is %s', async (_name, failure, after, outcome, known) => {
  const { result, tell, write, save } = draw();
  write('about', 'New');
  const ended = await act(() =>
    save(async () => {
      stored = after;
      throw failure;
    }),
  );
  expect(ended).toBe(outcome);
  expect(tell).toHaveBeenCalledTimes(outcome === 'saved' ? 0 : 1);
  const isUnchanged = (text: string) => {
    write('about', text);
    return !result.current.isChanged();
  };
  expect(['Old', 'New'].filter(isUnchanged)).toEqual(known ? [known] : []);
});

test('a record that can’t be read after a lost answer is read when the connection is back', async () => {
  const { write, save } = draw();
  write('about', 'New');
  await act(() =>
    save(async () => {
      stored = undefined;
      throw lost;
    }),
  );
  dispatch.mockClear();
  stored = makeRecord('New');
  mockReport({ isConnected: false });
  await act(async () => mockReport({ isConnected: true }));
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ user: expect.objectContaining({ about: 'New' }) }),
  );
});

test('a save waits for the one before it, and takes back nothing that was stored meanwhile', async () => {
  const { write, save } = draw();
  const sent: unknown[] = [];
  let finish = () => {};
  write('about', 'First');
  let first: Promise<string> | undefined;
  await act(async () => {
    first = save(({ changes }) => {
      sent.push(changes);
      return new Promise<void>((resolve) => {
        finish = resolve;
      });
    });
  });
  write('about', 'Second');
  await act(async () => {
    const second = save(async ({ changes }) => sent.push(changes));
    expect(sent).toEqual([{ about: 'First' }]);
    // Another device moves house.
    stored = makeRecord('First', 'High Street');
    finish();
    expect(await Promise.all([first, second])).toEqual(['saved', 'saved']);
  });
  expect(sent).toEqual([{ about: 'First' }, { about: 'Second' }]);
});
