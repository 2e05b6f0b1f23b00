import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { setupTranslations } from '@/translations/i18n';
import { CheckboxField } from './CheckboxField';
import { DatePickerField } from './DatePickerField';
import type { FormContract } from './FormContract';
import { NumberField } from './NumberField';
import { PriceField } from './PriceField';
import { SelectField } from './SelectField';
import { TextField } from './TextField';
import { useForm } from './useForm';

jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: () => {} } }));

setupTranslations('en');

type Held = { value?: unknown };
let held: () => unknown;

const Screen = ({ start, field }: { start: unknown; field: (form: FormContract) => ReactNode }) => {
  const form = useForm<Held>({ defaultValues: { value: start } });
  held = () => form.getValues('value');
  return field({ ...form, name: 'value' });
};

const show = (start: unknown, field: (form: FormContract) => ReactNode) =>
  render(<Screen start={start} field={field} />);

test.each<[string, unknown, (form: FormContract) => ReactNode, unknown]>([
  ['a default text wins', 'xyz', (form) => <TextField {...form} defaultValue="abc" />, 'abc'],
  ['a held text stays', 'xyz', (form) => <TextField {...form} />, 'xyz'],
  ['a number becomes a text', 12, (form) => <TextField {...form} />, '12'],
  ['nothing becomes an empty text', undefined, (form) => <TextField {...form} />, ''],
  ['a choice takes its default', '', (form) => <SelectField {...form} defaultValue="+44" />, '+44'],
  ['a held choice stays', '+31', (form) => <SelectField {...form} defaultValue="+44" />, '+31'],
  ['a ticked box stays ticked', 'true', (form) => <CheckboxField {...form} />, true],
  ['anything else is no tick', 'yes', (form) => <CheckboxField {...form} />, false],
  ['an empty date stays empty', undefined, (form) => <DatePickerField {...form} />, undefined],
  ['an unreadable date is left alone', 'soon', (form) => <DatePickerField {...form} />, 'soon'],
  [
    'a default date as milliseconds',
    undefined,
    (form) => <DatePickerField {...form} defaultValue={new Date(5)} shouldUseTimestamp />,
    5,
  ],
])('first value: %s', (_name, start, field, expected) => {
  show(start, field);
  expect(held()).toBe(expected);
});

test('typing collapses a double blank, and leaving trims', () => {
  show('', (form) => <TextField {...form} testID="input" />);
  const input = screen.getByTestId('input');
  fireEvent.changeText(input, ' two  words  ');
  expect(held()).toBe(' two words  ');
  fireEvent(input, 'blur');
  expect(held()).toBe('two words');
});

test('a password is taken as typed', () => {
  show('', (form) => <TextField {...form} testID="input" secureTextEntry />);
  const input = screen.getByTestId('input');
  fireEvent.changeText(input, ' a  b ');
  fireEvent(input, 'blur');
  expect(held()).toBe(' a  b ');
});

test('a comma in a number becomes a point', () => {
  show('', (form) => <NumberField {...form} testID="input" />);
  fireEvent.changeText(screen.getByTestId('input'), '1,5');
  expect(held()).toBe('1.5');
});

test.each([
  ['1,200.50', 1200],
  ['1.200', 1200],
  ['950.5', 950],
])('%s, typed key by key, is a price of %i where the form holds whole ones', (text, expected) => {
  show('', ({ setValue, ...form }) => (
    <PriceField
      isWhole
      {...form}
      setValue={(name, value) => setValue(name, Math.trunc(Number(value)))}
      testID="input"
    />
  ));
  const shown = () => screen.getByTestId('input').props.value;
  for (const key of text) fireEvent.changeText(screen.getByTestId('input'), shown() + key);
  expect([shown(), held()]).toEqual([text, expected]);
});

test('an inverted box stores the opposite of what it shows', () => {
  show(false, (form) => <CheckboxField {...form} invertValue testID="box" />);
  const box = screen.getByTestId('box');
  expect(box).toBeChecked();
  act(() => fireEvent.press(box));
  expect(held()).toBe(true);
  expect(screen.getByTestId('box')).not.toBeChecked();
});

test('a form outlives its drawn fields: a hidden one comes back as it was, and hiding is no change', () => {
  let form: Pick<UseFormReturn<Held>, 'formState' | 'unregister'> | undefined;
  const Dialog = ({ isHidden = false }) => {
    const held = useForm<Held>({ defaultValues: { value: 'stored' } });
    form = { ...held, formState: { ...held.formState, isDirty: held.formState.isDirty } };
    return isHidden ? null : <TextField {...held} name="value" testID="input" />;
  };
  const { rerender } = render(<Dialog />);
  const shown = () => screen.getByTestId('input').props.value;
  rerender(<Dialog isHidden />);
  expect(form?.formState.isDirty).toBe(false);
  rerender(<Dialog />);
  expect(shown()).toBe('stored');

  fireEvent.changeText(screen.getByTestId('input'), 'typed');
  rerender(<Dialog isHidden />);
  expect(form?.formState.isDirty).toBe(true);
  rerender(<Dialog />);
  expect(shown()).toBe('typed');

  act(() => form?.unregister('value', { keepValue: false }));
  expect(shown()).toBe('');
});
