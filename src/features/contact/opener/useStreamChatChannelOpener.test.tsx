/*
 * Runs the channel opener against an Apollo client whose link gives a fixed answer, and notes
 * which handlers are called, in what order, and what input was sent.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { of } from 'rxjs';
import { useStreamChatChannelOpener } from './useStreamChatChannelOpener';

const refusal = (translationKey: string) => ({ errors: [{ message: '', translationKey }] });
const reserved = { channelId: 'c', petReservationStatus: 'Requested', isChannelEmpty: false };
/**
 * Starts from a reserved pet, so a case states only what differs from that.
 */
const opened = (answer: object) => ({ data: { openListingConversation: { ...reserved, ...answer } } });

/**
 * Without handlers, the spread of false adds no keys, and the opener sees both optional callbacks
 * as undefined.
 */
const open = async (answer: object, petId?: string, hasHandlers = true) => {
  const heard: string[] = [];
  const hear = (name: string) => () => {
    heard.push(name);
  };
  const sent: unknown[] = [];
  const link = new ApolloLink((operation) => {
    sent.push(operation.variables.input);
    return of(answer);
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const { result } = renderHook(
    () =>
      useStreamChatChannelOpener({
        notification: { errorNotification: hear('toast') },
        onSuccess: hear('conversation'),
        onError: ({ message }) => heard.push(message),
        // Answers false so that the opener stops. With true it would try again, and the link would
        // refuse it each time.
        onContactAttemptLimitError: async () => {
          heard.push('limit');
          return false;
        },
        ...(hasHandlers && { onOngoingNegotiation: hear('reservation'), onEmptyChannel: hear('wizard') }),
      }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    },
  );
  await act(() => result.current.openChannel('l', petId));
  return { heard, sent };
};

// The first case has both an empty channel and a reservation, and so pins down that emptiness is
// checked first. The last one fixes that onError hears of a failure before the toast appears.
test.each([
  ['the first contact comes before a reservation', opened({ isChannelEmpty: true }), 'p', ['wizard']],
  ['another pet of the litter is reserved', opened({}), 'p', ['reservation']],
  ['a reservation, asked about the whole litter', opened({}), undefined, ['conversation']],
  ['the limit is dealt with elsewhere', refusal('user.contactAttemptLimit'), 'p', ['limit']],
  [
    'no conversation',
    opened({ channelId: null }),
    'p',
    ['Cannot open channel for listing: l. ChannelId is missing', 'toast'],
  ],
])('%s', async (_name, answer, petId, expected) => {
  expect((await open(answer, petId)).heard).toEqual(expected);
});

// The answer again has an empty channel and a reservation, yet with no handlers it goes straight
// to the conversation, and the flag sent is false.
test('who deals with no reservation lets the server change the pet', async () => {
  const { heard, sent } = await open(opened({ isChannelEmpty: true }), 'p', false);
  expect(heard).toEqual(['conversation']);
  expect(sent).toEqual([{ listingId: 'l', petId: 'p', skipPetContextSwitch: false }]);
});
