/*
 * Checks the rule that at least one contact method stays ticked, by pressing the boxes of a real
 * form.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { setupTranslations } from '@/translations/i18n';
import { MyAccountProfilePreferredContactMethodField } from './MyAccountProfilePreferredContactMethodField';

// Boxes and error are found by their English text, so translations must be loaded before
// rendering.
setupTranslations('en');

const Form = () => {
  const { register, watch, setValue } = useForm({ defaultValues: { method: 'Text' } });
  return (
    <MyAccountProfilePreferredContactMethodField
      {...{ register, watch, setValue }}
      name="method"
      title="Reached by"
    />
  );
};

test('one way to reach a number stays chosen, and the field says why', () => {
  render(<Form />);
  // `queryByText` gives null when nothing matches, where `getByText` would throw.
  const error = () => screen.queryByText('At least one must be selected');
  const box = (name: string) => screen.getByRole('checkbox', { name });
  // Text is the only choice, so unticking it is refused.
  fireEvent.press(box('Text'));
  expect(box('Text')).toBeChecked();
  expect(error()).toBeTruthy();
  fireEvent.press(box('Call'));
  expect(error()).toBeNull();
  // Now allowed, because Call remains ticked.
  fireEvent.press(box('Text'));
  expect(box('Text')).not.toBeChecked();
  expect(error()).toBeNull();
});
