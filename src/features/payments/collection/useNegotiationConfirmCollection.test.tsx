import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { of } from 'rxjs';
import { marketplace } from '@/sites/brindlewick/marketplace';
import { useNegotiationConfirmCollection } from './useNegotiationConfirmCollection';

test('the money is released once, and no refusal of a second press denies it', async () => {
  let completions = 0;
  const link = new ApolloLink(() => {
    completions += 1;
    return of({ data: { completeNegotiation: { success: completions === 1 } } });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const toasts: string[] = [];
  const toast = (key: unknown) => toasts.push(String(key).split('.').pop() ?? '');
  const notification = {
    successNotification: toast,
    errorNotification: toast,
    warningNotification: toast,
    graphqlErrorNotification: toast,
    removeErrors: () => {},
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>
      <NavigationContainer>{children}</NavigationContainer>
    </ApolloProvider>
  );
  const options = { isActionEnabled: true, marketplace, notification, onEligibilityResponse: () => {} };
  const { result } = renderHook(() => useNegotiationConfirmCollection(options), { wrapper });
  await act(() => result.current.handleClick());
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  const { handleClick } = result.current;
  await act(async () => {
    await Promise.all([handleClick(), handleClick()]);
  });
  expect([completions, toasts]).toEqual([1, ['successMessage']]);
});
