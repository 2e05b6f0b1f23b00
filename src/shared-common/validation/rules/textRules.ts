import { type Message, type Reference, type StringSchema, string } from 'yup';
import { plainApostrophes } from '../plainApostrophes';
import { messageWithoutValue, messageWithParams, messageWithValue } from '../validationMessage';
import { isPassword } from './isPassword';
import { emailRegex, emojiRegex, lettersRegex, nameRegex, uuidRegex } from './patterns';

const lastSegment = (key: string) =>
  key
    .slice(key.lastIndexOf('.') + 1)
    .toLowerCase()
    .replaceAll('_', '');

export const isUuid = (schema: StringSchema) =>
  schema.matches(uuidRegex, ({ value, path }) => `Value >${value}< of ${path} is not a valid UUID`);

export const hasEmoji = (text: string): boolean => emojiRegex.test(text);

export const textRules = {
  isUuid,
  onlyLetters: (schema: StringSchema) =>
    schema.matches(lettersRegex, { message: messageWithParams('field.onlyLetters') }),
  lettersWithSpecialCharacters: (schema: StringSchema, options?: { excludeEmptyString?: boolean }) =>
    schema
      // Phones type another apostrophe, and accounts of other services bring it.
      .transform((text) => (typeof text === 'string' ? plainApostrophes(text) : text))
      .matches(nameRegex, {
        message: messageWithParams('field.lettersWithSpecialCharacters'),
        excludeEmptyString: options?.excludeEmptyString,
      }),
  noEmojis: (schema: StringSchema) =>
    schema.test('no-emojis', messageWithParams('field.noEmojis'), (text) => !text || !hasEmoji(text)),
  empty: (schema: StringSchema) =>
    schema.test(
      'is-empty',
      ({ path }) => `${path} should be empty`,
      (text) => !text,
    ),
  isNumber: (schema: StringSchema) =>
    schema.test('is-number', messageWithParams('field.isNumber'), (text) => !Number.isNaN(Number(text))),

  /** With `compareLastSegment`, "pets.dogs.breed.french_bulldog" equals "pets.cats.breed.frenchBulldog". */
  isDifferentFrom: (schema: StringSchema, ref: Reference<string>, compareLastSegment = false) =>
    schema.test('is-different-from', messageWithValue('field.sameValue'), function (value) {
      const other = this.resolve(ref);
      if (other && value && compareLastSegment) return lastSegment(other) !== lastSegment(value);
      return !other || other !== value;
    }),
  isDifferentPassword: (schema: StringSchema, ref: Reference<string>) =>
    schema.test('is-different-password', messageWithoutValue('field.samePassword'), function (value) {
      const other = this.resolve(ref);
      return !other || other !== value;
    }),
  isEqualTo: (
    schema: StringSchema,
    ref: Reference<string>,
    message: Message = messageWithoutValue('field.equalTo'),
  ) =>
    schema.test('is-equal-to', message, function (value) {
      const other = this.resolve(ref);
      return !other || !value || other === value;
    }),

  isPassword,
  isCustomEmail: () =>
    string().test('is-email', messageWithValue('field.email'), (text) => !text || emailRegex.test(text)),
  isCorrectPostCode: (_: unknown, { postcodeRegex }: { postcodeRegex: RegExp }) =>
    string().test(
      'is-correct-postcode',
      ({ value }) => ({ key: 'field.invalidPostcode', values: value }),
      (text) => !!text && postcodeRegex.test(text),
    ),
  country: () =>
    string()
      .max(3)
      .test('available-country', messageWithParams('field.invalidCountrySelected'), function (code) {
        const countries: readonly string[] = this.options.context?.availableCountries ?? [];
        return !code || countries.includes(code);
      }),
};
