import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { usePayByPinEligibility } from './usePayByPinEligibility';

test('only the first answer is waited for: a repeat leaves the page as it is', async () => {
  let answer = () => {};
  const server = new ApolloLink(
    () =>
      new Observable((observer) => {
        answer = () => {
          observer.next({ data: { isEligibleForPayByPin: true } });
          observer.complete();
        };
      }),
  );
  const client = new ApolloClient({ link: server, cache: new InMemoryCache() });
  const { result } = renderHook(
    () =>
      usePayByPinEligibility({
        sellerUserId: 's',
        petId: 'p',
        marketplace: { payByPin: { isEnabled: true } },
      }),
    { wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider> },
  );
  expect(result.current).toEqual({ isEligible: false, loading: true });
  await act(async () => answer());
  const eligible = { isEligible: true, loading: false };
  expect(result.current).toEqual(eligible);

  await act(async () => {
    await client.clearStore();
  });
  expect(result.current).toEqual(eligible);
  const repeat = client.refetchObservableQueries();
  await act(async () => {});
  expect(result.current).toEqual(eligible);
  await act(async () => {
    answer();
    await repeat;
  });
  expect(result.current).toEqual(eligible);
});
