import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { isRestartHeld } from '@/services/updates/holdRestart';
import { setupTranslations } from '@/translations/i18n';
import { BaseInput } from '../base/BaseInput';
import { BaseModal } from '../base/BaseModal';
import { CodeField } from './CodeField';
import type { FormContract } from './FormContract';
import { TextField } from './TextField';
import { useForm } from './useForm';

setupTranslations('en');

let save: () => void;
let setIsShown: (isShown: boolean) => void;

const Form = ({ field }: { field: (form: FormContract) => ReactNode }) => {
  const form = useForm<{ person: { name?: string } }>({ defaultValues: { person: { name: 'Ann' } } });
  const [isShown, setShown] = useState(true);
  save = () => form.reset(form.getValues());
  setIsShown = setShown;
  return isShown && field({ ...form, name: 'person.name' } as FormContract);
};

const Search = () => {
  const [text, setText] = useState('Dog');
  return <BaseInput testID="input" value={text} onChangeText={setText} />;
};

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Phone = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);

const type = (text: string) => {
  fireEvent.changeText(screen.getByTestId('input'), text);
  return isRestartHeld();
};
const after = (change: () => void) => {
  act(change);
  return isRestartHeld();
};

test.each<[string, (form: FormContract) => ReactNode]>([
  ['text', (form) => <TextField {...form} testID="input" />],
  ['code', (form) => <CodeField {...form} testID="input" />],
])('an update waits for a typed %s until it is saved, taken back or gone', (_name, field) => {
  render(<Form field={field} />);
  expect([isRestartHeld(), type('Ben'), type('Ann')]).toEqual([false, true, false]);
  expect([type('Eve'), after(save), type('Ida'), after(() => setIsShown(false))]).toEqual([
    true,
    false,
    true,
    false,
  ]);
});

test('so it does for an input without a form, and for an open dialog', () => {
  const { unmount } = render(<Search />);
  expect([isRestartHeld(), type('Cat'), type('')]).toEqual([false, true, false]);
  unmount();
  const { rerender } = render(<BaseModal visible />, { wrapper: Phone });
  expect(isRestartHeld()).toBe(true);
  rerender(<BaseModal />);
  expect(isRestartHeld()).toBe(false);
});
