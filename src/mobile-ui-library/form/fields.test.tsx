import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren, ReactNode } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { setupTranslations } from '@/translations/i18n';
import { CheckboxField } from './CheckboxField';
import { CodeField } from './CodeField';
import { DatePickerField } from './DatePickerField';
import type { FormContract } from './FormContract';
import { NumberField } from './NumberField';
import { PhoneNumberField } from './PhoneNumberField';
import { PriceField } from './PriceField';
import { SelectField } from './SelectField';
import { TextField } from './TextField';
import { useForm } from './useForm';

// West of Greenwich midnight UTC is the evening before.
process.env.TZ = 'America/New_York';

let mockPick: (date: Date) => void;
jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: {
    open: ({ onValueChange }: { onValueChange: (event: object, date: Date) => void }) => {
      mockPick = (date) => onValueChange({}, date);
    },
  },
}));

setupTranslations('en');

type Held = { value?: unknown };
let held: () => unknown;

const Screen = ({ start, field }: { start: unknown; field: (form: FormContract) => ReactNode }) => {
  const form = useForm<Held>({ defaultValues: { value: start } });
  held = () => form.getValues('value');
  return field({ ...form, name: 'value' });
};

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Phone = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);

let phone: () => unknown;
const PhoneForm = () => {
  const form = useForm({ defaultValues: { phoneNumber: { countryCode: '+44', number: '' } } });
  phone = () => form.getValues('phoneNumber.number');
  return <PhoneNumberField {...form} />;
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
    (form) => <DatePickerField {...form} defaultValue={new Date(5)} shouldUseTimestamp hasTime />,
    5,
  ],
])('first value: %s', (_name, start, field, expected) => {
  show(start, field);
  expect(held()).toBe(expected);
});

test('a picked date is a calendar day, whatever the clock says', async () => {
  show(new Date('2030-03-31'), (form) => <DatePickerField {...form} placeholder="Born" />);
  fireEvent.press(screen.getByLabelText('Born, 2030-03-31'));
  await act(async () => mockPick(new Date(2031, 5, 30, 21, 15)));
  expect(held()).toEqual(new Date('2031-06-30'));
  screen.getByLabelText('Born, 2031-06-30');
});

test('a phone number is held as it follows the code of its country, and shown as it was typed', () => {
  render(<PhoneForm />, { wrapper: Phone });
  const input = () => screen.getByLabelText('Phone number');
  fireEvent.changeText(input(), '+44 7700 900555');
  expect([phone(), input().props.value]).toEqual(['7700900555', '+44 7700 900555']);
  fireEvent(input(), 'blur');
  fireEvent.changeText(input(), '01 234 5678');
  fireEvent.press(screen.getByLabelText('Country, +44'));
  fireEvent.press(screen.getByText('Ireland +353'));
  expect([phone(), input().props.value]).toEqual(['12345678', '01 234 5678']);
});

const { object, string } = schemaBuilder;
const resolver = validationResolverFactory<Held>(object({ value: string().length(6) }));
let check: () => Promise<unknown>;
const CodeForm = ({ serverError }: { serverError?: string }) => {
  const { formState, trigger, ...form } = useForm<Held>({ resolver });
  check = () => trigger();
  const { value: error } = formState.errors;
  return <CodeField {...form} name="value" error={error} serverError={serverError} testID="input" />;
};

test('what was found wrong with a code goes as soon as it is right', async () => {
  render(<CodeForm />);
  const isWrong = () => screen.getByTestId('input').props['aria-invalid'];
  const type = (text: string) => act(async () => fireEvent.changeText(screen.getByTestId('input'), text));
  await type('1234');
  await act(check);
  expect(isWrong()).toBe(true);
  await type('123456');
  expect(isWrong()).toBe(false);

  for (const next of ['654321', '111111']) {
    screen.rerender(<CodeForm serverError="common.unexpectedError" />);
    expect(isWrong()).toBe(true);
    await type(next);
    expect(isWrong()).toBe(false);
    screen.rerender(<CodeForm />);
  }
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
