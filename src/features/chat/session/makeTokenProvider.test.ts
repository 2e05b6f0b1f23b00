import { makeTokenProvider } from './makeTokenProvider';

const lost = new TypeError('Failed to fetch');

type Answer = string | null | Error;
test.each<[string, Answer[], string]>([
  ['the next one', ['second'], 'second'],
  [
    'the next one, whatever went wrong before',
    [lost, new Error('status code 500'), null, 'second'],
    'second',
  ],
  ['none, nor another person’s, once the session is over', [lost, 'signed out', 'another’s'], 'refused'],
])('when the chat’s token has expired, the client gets %s', async (_name, answers, expected) => {
  jest.useFakeTimers();
  let isWanted = true;
  const provide = makeTokenProvider({
    token: 'first',
    isWanted: () => isWanted,
    fetchToken: async () => {
      const answer = answers.shift();
      if (answer === 'signed out') isWanted = false;
      if (answer instanceof Error) throw answer;
      return answer;
    },
  });
  expect(await provide()).toBe('first');
  const next = provide().catch(() => 'refused');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await next).toBe(expected);
  jest.useRealTimers();
});
