/*
 * Runs useLitterPets in a real native stack with a real Apollo client, whose link counts the
 * requests and makes up the answers. Two routes share one Page component and one slug, while Till
 * shows nothing and serves as a place to leave for and come back from.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { delay, of, throwError } from 'rxjs';
import { useLitterPets } from './useLitterPets';

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef();

const pet = {
  __typename: 'Pet',
  id: 'a',
  depositAmount: 0,
  description: '',
  gender: '',
  media: null,
  name: 'Bramble',
  price: null,
  readyToLeave: null,
  slug: null,
};

test('pets are asked for once when a page opens, and anew when one comes back to it', async () => {
  // Read by the link at each request: a string becomes the pet's status, undefined makes the
  // request fail.
  let status: string | undefined = 'Available';
  let requests = 0;
  const link = new ApolloLink(() => {
    requests += 1;
    const items = [{ ...pet, status }];
    const data = { getListingPetsBySlug: { __typename: 'ListingPets', items } };
    return status ? of({ data }).pipe(delay(5)) : throwError(() => new Error('Failed to fetch'));
  });
  // Both pages write here as they render, so the last entry is what the latest render showed.
  const seen: (string | undefined)[] = [];
  const Page = () => {
    const { pets, loading } = useLitterPets('puppies');
    seen.push(loading ? 'loading' : (pets?.[0]?.status ?? undefined));
    return null;
  };
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  render(
    <ApolloProvider client={client}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="Advert" component={Page} />
          <Stack.Screen name="Puppy" component={Page} />
          <Stack.Screen name="Till">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  );
  // 50 ms is well past the link's delay of 5 ms, so an answer has arrived and been drawn by then.
  const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  const go = async (name: string) => {
    await act(async () => container.dispatch(StackActions.push(name)));
    await settle();
  };
  const goBack = async (next: typeof status) => {
    status = next;
    const now = Date.now();
    // Five seconds on is past the hook's 2000 ms, so the return counts as a new look. The clock
    // then stands still, and the next goBack adds another 5000 to this value.
    jest.spyOn(Date, 'now').mockReturnValue(now + 5000);
    await act(async () => container.goBack());
    await settle();
  };
  await settle();
  await go('Puppy');
  // Two pages have opened with one request: Puppy came within the 2000 ms and took the cached
  // answer.
  expect([requests, seen.at(-1)]).toEqual([1, 'Available']);
  await go('Till');
  await goBack('Reserved');
  expect([requests, seen.at(-1)]).toEqual([2, 'Reserved']);
  await go('Till');
  await goBack(undefined);
  // The third request failed, and the pets of the second are still there.
  expect([requests, seen.at(-1)]).toEqual([3, 'Reserved']);
  expect(seen.lastIndexOf('loading')).toBeLessThan(seen.indexOf('Available'));
});
