import { setupTranslations } from '@/translations/i18n';
import { fieldErrorText } from './fieldErrorText';

setupTranslations('en');

const numberRule = { key: 'field.isNumber', values: { path: 'phoneNumber.number' } };

test.each([
  [
    'a rule with its values',
    { key: 'field.maxLength', values: { max: 50 } },
    'Should be at most 50 characters',
  ],
  ['a rule that names the field', numberRule, 'Phone number should be a number'],
  ['a rule key as text', 'field.required', 'This field is required.'],
  ['a key with a namespace of its own', 'validation:field.required', 'This field is required.'],
  ['a text of the server', 'Sorry, that was: nothing.', 'Sorry, that was: nothing.'],
  ['no message', undefined, undefined],
])('field error: %s', (_name, message, expected) => {
  expect(fieldErrorText({ message })).toBe(expected);
});
