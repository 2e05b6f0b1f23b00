import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

const tap = () => fireEvent.press(screen.getByRole('button'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('two quick taps send something once, and a later one is heard, whatever became of the first', async () => {
  let answer = () => {};
  const send = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        answer = resolve;
      }),
  );
  render(<Button onPress={() => send()}>Send</Button>);
  tap();
  tap();
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  tap();
  expect(send).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(1000);
  tap();
  expect(send).toHaveBeenCalledTimes(3);
});

test('each of two quick taps counts where nothing is under way', () => {
  const count = jest.fn();
  render(<Button onPress={count}>More</Button>);
  tap();
  tap();
  expect(count).toHaveBeenCalledTimes(2);
});
