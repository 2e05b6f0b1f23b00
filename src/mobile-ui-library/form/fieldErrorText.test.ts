import { setupTranslations } from '@/translations/i18n';
import { selectFieldError, textFieldError, translatedFieldError } from './fieldErrorText';

setupTranslations('en');

const numberRule = { key: 'field.isNumber', values: { path: 'phoneNumber.number' } };

test.each([
  [
    'a rule with its values',
    textFieldError,
    { key: 'field.maxLength', values: { max: 50 } },
    'Should be at most 50 characters',
  ],
  ['a rule that names the field', textFieldError, numberRule, 'Phone number should be a number'],
  ['the same in a box of options', selectFieldError, numberRule, 'phoneNumber.number should be a number'],
  ['a rule key as text', textFieldError, 'field.required', 'This field is required.'],
  [
    'a key with a namespace of its own',
    textFieldError,
    'validation:field.required',
    'This field is required.',
  ],
  ['a text of the server', textFieldError, 'Sorry, that was: nothing.', 'Sorry, that was: nothing.'],
  ['a text in a box of options', selectFieldError, 'Sorry', undefined],
  ['a translated text', translatedFieldError, 'field.required', 'field.required'],
  ['no message', textFieldError, undefined, undefined],
])('field error: %s', (_name, read, message, expected) => {
  expect(read({ message })).toBe(expected);
});
