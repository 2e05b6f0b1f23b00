import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Subject } from 'rxjs';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { setupTranslations, t } from '@/translations/i18n';
import { useChatPetContextLitterOverview } from './useChatPetContextLitterOverview';

type Options = Parameters<typeof useChatPetContextLitterOverview>[0];

jest.mock('@/platform/chatClient', () => ({ loadChatClient: () => Promise.reject(new Error('no network')) }));

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef();

beforeAll(() => setupTranslations('en'));

const openSheet = (link: ApolloLink, initialProps: Partial<Options> = {}) => {
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="Chat">{() => children}</Stack.Screen>
          <Stack.Screen name="Till">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>
  );
  const useSheet = (options: Partial<Options>) =>
    useChatPetContextLitterOverview({
      listing: { id: 'l', slug: '', title: 'Puppies', userId: 'seller' },
      channelId: 'c',
      currentPetIds: ['a'],
      isNegotiationInProgress: false,
      isMultiPetMode: false,
      translate: t,
      marketplace,
      ...options,
    });
  return renderHook(useSheet, { wrapper, initialProps });
};

test('a tap that fails late leaves the pet that the server knows by then', async () => {
  const answers: Record<string, Subject<ApolloLink.Result>> = {};
  const link = new ApolloLink(({ variables }) => {
    const answer = new Subject<ApolloLink.Result>();
    answers[variables.input.petIds[0]] = answer;
    return answer;
  });
  const { result } = openSheet(link);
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

test('a choice that a reservation has overtaken gives way to the pets that are reserved', async () => {
  const options = { isMultiPetMode: true };
  const { result, rerender } = openSheet(ApolloLink.empty(), options);
  await act(async () => {
    result.current.handlePetSelect('b');
  });
  expect(result.current.selectedPetIds).toEqual(['a', 'b']);
  rerender({ ...options, isNegotiationInProgress: true });
  expect(result.current).toMatchObject({ selectedPetIds: ['a'], hasPendingChange: false });
});
