import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { logger } from '@/services/logger/logger';
import { setupTranslations } from '@/translations/i18n';
import { LocationSearch } from './LocationSearch';

setupTranslations('en');

type Question = { url: URL; answer: (body: object) => Promise<void> };
let questions: Question[];

beforeEach(() => {
  jest.useFakeTimers();
  questions = [];
  globalThis.fetch = (address) =>
    new Promise((resolve) => {
      const answer = async (body: object) => act(async () => resolve(Response.json(body)));
      questions.push({ url: new URL(String(address)), answer });
    });
});
afterEach(() => jest.useRealTimers());

const suggest = (...names: string[]) => ({
  status: 'OK',
  predictions: names.map((name) => ({ place_id: name, structured_formatting: { main_text: name } })),
});
const place = { status: 'OK', results: [{ formatted_address: 'Frome BA11' }] };
const type = async (text: string) => {
  fireEvent.changeText(screen.getByLabelText('Type your postcode'), text);
  await act(() => jest.advanceTimersByTimeAsync(300));
};

test('an answer to an older text never replaces the newer one', async () => {
  render(<LocationSearch onPress={jest.fn()} />);
  await type('B');
  await type('BA');
  await questions[1]?.answer(suggest('BA11'));
  await questions[0]?.answer(suggest('B1'));
  expect(screen.queryByText('B1')).toBeNull();
  screen.getByText('BA11');

  await type('  ');
  expect(questions).toHaveLength(2);
  expect(screen.queryByText('BA11')).toBeNull();
});

test.each<[string, typeof fetch]>([
  ['without an answer', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['that ends at a gateway', async () => new Response('<html>', { status: 504 })],
])('a search %s is not called one without a result', async (_name, fail) => {
  render(<LocationSearch onPress={jest.fn()} />);
  const { fetch } = globalThis;
  globalThis.fetch = fail;
  await type('BA');
  screen.getByText(/^We can’t reach the server/);
  globalThis.fetch = fetch;
  await type('BA1');
  expect(screen.queryByText(/^We can’t reach the server/)).toBeNull();
});

test.each(['REQUEST_DENIED', 'OVER_QUERY_LIMIT'])('a service that says %s is a failure', async (status) => {
  const recordError = jest.spyOn(logger, 'recordError').mockImplementation();
  render(<LocationSearch onPress={jest.fn()} />);
  await type('BA');
  const error_message = 'Look at the key. Request received from IP address 203.0.113.7, with empty referer';
  await questions[0]?.answer({ status, error_message, predictions: [] });
  screen.getByText('Unknown error, please try again');
  expect(recordError.mock.lastCall?.[0]).toEqual(
    new Error(`The maps service said ${status}: Look at the key.`),
  );
  await type('');
  expect(screen.queryByText(/^Unknown error/)).toBeNull();

  await type('BA1');
  await questions[1]?.answer(suggest('BA11'));
  expect(screen.queryByText(/^Unknown error/)).toBeNull();
});

test.each([
  ['is handed over', false, 1],
  ['is dropped once the search has closed', true, 0],
])('a chosen place %s', async (_name, isClosed, times) => {
  const onPress = jest.fn();
  render(<LocationSearch onPress={onPress} />);
  await type('BA');
  await questions[0]?.answer(suggest('BA11'));
  fireEvent.press(screen.getByText('BA11'));
  if (isClosed) screen.unmount();
  await questions[1]?.answer(place);
  expect(onPress).toHaveBeenCalledTimes(times);
});

test('it starts with the address and the country of the place that is held', async () => {
  const raw = JSON.stringify({ address_components: [{ types: ['country', 'political'], short_name: 'ES' }] });
  render(<LocationSearch defaultLocation={{ formatted: 'Calle Mayor 1', raw }} onPress={jest.fn()} />);
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(screen.getByLabelText('Type your postcode').props.value).toBe('Calle Mayor 1');
  expect(questions[0]?.url.searchParams.get('components')).toBe('country:es');
});
