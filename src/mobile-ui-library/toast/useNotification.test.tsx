import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { beginAttempt } from '@/services/graphql/attempts';
import { Button } from '../button/Button';
import { ToastContextController } from './ToastContextController';
import { useNotification } from './useNotification';

type Teller = ReturnType<typeof useNotification>;
type Part = 'photos' | 'blocking';

const tellers: Partial<Record<Part, Teller>> = {};
const save = {};
const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 24, left: 0, right: 0, bottom: 0 },
};

/** Two controls that share their toasts, as the parts of a form do. */
const Form = ({ part }: { part: Part }) => {
  tellers[part] = useNotification();
  return ['add', 'retry'].map((name) => <Button key={name} onPress={() => {}}>{`${name} ${part}`}</Button>);
};

const press = (name: string) => () => fireEvent.press(screen.getByText(name));
const fail = (part: Part, text: string, operation?: object) => () =>
  tellers[part]?.errorNotification(text, { operation });
const succeed = (part: Part, text: string) => () => tellers[part]?.successNotification(text);
const run = (operation: object) => () => beginAttempt(operation);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, (() => void)[], string[]]>([
  [
    'errors told in one go all stay',
    [press('add photos'), fail('photos', 'A is too large'), fail('photos', 'B is too large')],
    ['A is too large', 'B is too large'],
  ],
  [
    'and all go when the same control is pressed again, before anything has succeeded',
    [
      press('add photos'),
      fail('photos', 'A is too large'),
      fail('photos', 'B is too large'),
      press('add photos'),
    ],
    [],
  ],
  [
    'what was done elsewhere takes no error away that nobody may have read',
    [press('add photos'), fail('photos', 'too large'), press('add blocking'), succeed('blocking', 'blocked')],
    ['too large', 'blocked'],
  ],
  [
    'a success by another control of the same form takes its errors away',
    [press('add photos'), fail('photos', 'too large'), press('retry photos'), succeed('photos', 'saved')],
    ['saved'],
  ],
  [
    'as does one that no control of ours has begun',
    [press('add photos'), fail('photos', 'too large'), run({}), succeed('photos', 'saved')],
    ['saved'],
  ],
  [
    'a success in part leaves what has failed of the same go',
    [press('add photos'), fail('photos', 'A is too large'), succeed('photos', 'B is saved')],
    ['A is too large', 'B is saved'],
  ],
  [
    'a mutation in the background takes away nothing but its own errors',
    [press('add photos'), fail('photos', 'too large'), fail('photos', 'not saved', save), run({}), run(save)],
    ['too large'],
  ],
])('%s', (_name, steps, expected) => {
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <ToastContextController>
        <Form part="photos" />
        <Form part="blocking" />
      </ToastContextController>
    </SafeAreaProvider>,
  );
  for (const step of steps) act(step);
  expect(screen.queryAllByRole('alert')).toHaveLength(expected.length);
  for (const text of expected) expect(screen.getByText(text)).toBeOnTheScreen();
});
