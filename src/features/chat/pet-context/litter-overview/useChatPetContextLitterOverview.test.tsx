import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Subject } from 'rxjs';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { t } from '@/translations/i18n';
import { useChatPetContextLitterOverview } from './useChatPetContextLitterOverview';

test('a tap that fails late leaves the pet that the server knows by then', async () => {
  const answers: Record<string, Subject<ApolloLink.Result>> = {};
  const link = new ApolloLink(({ variables }) => {
    const answer = new Subject<ApolloLink.Result>();
    answers[variables.input.petIds[0]] = answer;
    return answer;
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const { result } = renderHook(
    () =>
      useChatPetContextLitterOverview({
        listing: { id: 'l', slug: '', title: 'Puppies', userId: 'seller' },
        channelId: 'c',
        currentPetIds: ['a'],
        isNegotiationInProgress: false,
        isMultiPetMode: false,
        translate: t,
        marketplace,
      }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <ApolloProvider client={client}>{children}</ApolloProvider>
      ),
    },
  );
  const tap = (petId: string) =>
    act(async () => {
      result.current.handlePetSelect(petId);
    });
  const accept = (petId: string) =>
    act(async () => {
      answers[petId]?.next({ data: { updateChannelPetContext: { channelId: 'c', petIds: [petId] } } });
      answers[petId]?.complete();
    });
  const fail = (petId: string) => act(async () => answers[petId]?.error(new Error('no network')));

  await tap('b');
  await tap('c');
  await accept('c');
  await fail('b');
  expect(result.current.selectedPetIds).toEqual(['c']);
  await tap('d');
  await fail('d');
  expect(result.current.selectedPetIds).toEqual(['c']);
});
