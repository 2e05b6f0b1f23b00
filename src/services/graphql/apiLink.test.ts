import { ApolloClient, gql, InMemoryCache } from '@apollo/client';
import { createApiLink } from './apiLink';

const LIMIT = 30_000;

test('silence ends a request, but not the moment that one comes back to the app', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    () =>
      new Promise((resolve) => {
        const init = { headers: { 'content-type': 'application/json' } };
        answer = () => resolve(new Response(JSON.stringify({ data: { id: 'one' } }), init));
      }),
  );
  const client = new ApolloClient({
    link: createApiLink('https://api.example/', LIMIT),
    cache: new InMemoryCache(),
  });
  const ask = () => client.query({ query: gql('{ id }'), fetchPolicy: 'network-only' });

  const missed = ask();
  await jest.advanceTimersByTimeAsync(1000);
  // No timer runs meanwhile; all that are due do on the return.
  jest.setSystemTime(Date.now() + 600_000);
  await jest.advanceTimersByTimeAsync(LIMIT);
  answer();
  expect((await missed).data).toEqual({ id: 'one' });

  const lost = expect(ask()).rejects.toThrow('timed out');
  await jest.advanceTimersByTimeAsync(LIMIT);
  await lost;
  jest.useRealTimers();
});
