import '../../../scripts/tests/nativeViews';
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BasePickerItem } from '@/mobile-ui-library/base/BasePickerItem';
import { Checkbox } from '@/mobile-ui-library/Checkbox';
import { CodeField } from '@/mobile-ui-library/form/CodeField';
import { SelectField } from '@/mobile-ui-library/form/SelectField';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { Label } from '@/mobile-ui-library/Label';
import { LoaderOverlayProvider } from '@/mobile-ui-library/loader/LoaderOverlayProvider';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { ToastContextController } from '@/mobile-ui-library/toast/ToastContextController';
import { TooltipPopover } from '@/mobile-ui-library/tooltip/TooltipPopover';
import { setupTranslations } from '@/translations/i18n';
import { findNameless, listenTo } from '../../../scripts/tests/talkBack';
import { ButtonsGallery } from './ButtonsGallery';
import { FeedbackGallery } from './FeedbackGallery';
import { FormGallery } from './FormGallery';
import { InputsGallery } from './InputsGallery';
import { SmallPartsGallery } from './SmallPartsGallery';

jest.mock('@react-native-community/datetimepicker', () => ({}));

setupTranslations('en');

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 24, left: 0, right: 0, bottom: 0 },
};
const show = (element: ReactElement) => {
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <LoaderOverlayProvider>
        <ToastContextController>{element}</ToastContextController>
      </LoaderOverlayProvider>
    </SafeAreaProvider>,
  );
  return screen.toJSON();
};

test('on a phone nothing in the design system is without a name', () => {
  const shown = show(
    <>
      <ButtonsGallery />
      <InputsGallery />
      <FormGallery />
      <SmallPartsGallery />
      <FeedbackGallery />
    </>,
  );
  expect(listenTo(shown).length).toBeGreaterThan(100);
  expect(findNameless(shown)).toEqual([]);
});

const nothing = () => {};
const field = (value: string) => ({
  name: 'value',
  watch: () => value,
  setValue: nothing,
  requires: () => true,
  isClearable: false,
});
const error = { message: 'field.email' };

test.each<[string, ReactElement, string[]]>([
  [
    'an empty field is read by its name and what it needs',
    <TextField key="" {...field('')} placeholder="Email" />,
    ['Email, This field is required.'],
  ],
  [
    'a filled one needs nothing more',
    <>
      <TextField {...field('ann')} placeholder="Email" />
      <SelectField {...field('1')} placeholder="Age" options={[{ value: '1', label: 'One' }]} />
    </>,
    ['ann, Email', 'Age, One'],
  ],
  [
    'a filled one still has its name, and its error even where that stands elsewhere',
    <TextField key="" {...field('ann')} placeholder="Email" error={error} hideErrorMessage />,
    ['ann, Email, Should be an email'],
  ],
  [
    'a code has its name beside its digits',
    <CodeField key="" {...field('123')} accessibilityLabel="PIN" accessibilityHint="Wrong PIN" />,
    ['123, PIN, Wrong PIN'],
  ],
  [
    'a picker tells which option is chosen',
    <>
      <BasePickerItem item={{ value: 1, label: 'One' }} selectedOption={1} onPress={nothing} />
      <BasePickerItem item={{ value: 2, label: 'Two' }} selectedOption={1} onPress={nothing} />
    </>,
    ['selected, One', 'Two'],
  ],
  [
    'a toggle tells whether it is on',
    <>
      <TouchableOpacity aria-label="Favourite" aria-pressed={true} />
      <TouchableOpacity aria-label="Favourite" aria-pressed={false} />
    </>,
    ['checked, Favourite', 'not checked, Favourite'],
  ],
  [
    'a row to tick is read once',
    <Checkbox
      key=""
      isFullRow
      checked
      onCheckedChange={nothing}
      renderLabel={({ nativeID }) => <Label nativeID={nativeID}>Dogs</Label>}
    />,
    ['checked, Dogs'],
  ],
  [
    'an explanation is read out',
    <TooltipPopover
      key=""
      anchor={{ x: 0, y: 0, width: 16, height: 16 }}
      title="Licence"
      description="From the council"
      onClose={nothing}
    />,
    ['Licence', 'Close', 'From the council'],
  ],
])('on a phone %s', (_name, element, expected) => {
  expect(listenTo(show(element))).toEqual(expected);
});
