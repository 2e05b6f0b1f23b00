import type { AnySchema } from 'yup';
import { DateTime } from '../DateTime';
import { addIsUUIDValidator } from './carried/schemaBuilderRules';
import { schemaBuilder } from './schemaBuilder';
import { failuresOf } from './testing/failuresOf';

const { array, boolean, date, mixed, number, object, ref, string } = schemaBuilder;
const now = new Date('2026-03-10T15:00:00Z');
const inDays = (days: number) => new Date(now.getTime() + days * 24 * 60 * 60 * 1000);

beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());

const marketplace = {
  browserLocale: 'en-GB',
  currency: { code: 'GBP' },
  postcodeRegex: /^AB\d$/,
  listing: { minPrice: { 'pets.dogs': 10 } },
};
const password = string().isPassword();
const name = string().lettersWithSpecialCharacters();
const uuid = string().isUuid();
const otherBreed = object({ father: string(), mother: string().isDifferentFrom(ref('father'), true) });
const breeds = { father: 'pets.dogs.breed.french_bulldog', mother: 'pets.cats.breed.frenchBulldog' };
const minPrice = number().minPrice(marketplace);
const dogs = { category: 'pets.dogs' };

test.each<[string, AnySchema, unknown, unknown[], object?]>([
  ['a good password', password, 'Abcdefg!', []],
  ['a password with a space inside', password, 'Abc defgh', []],
  ['a password in another script', password, 'Жabcdefg!A', []],
  ['a password without a capital', password, 'abcdefg!', ['field.isPassword']],
  ['a password without a sign', password, 'Abcdefgh', ['field.isPassword']],
  ['a password with a space at the edge', password, 'Abcdefg! ', ['field.isPassword']],
  ['a short password', password, 'Abcde!', ['field.minLength', 'field.isPassword']],
  ['a long password', password, `A!${'b'.repeat(63)}`, ['field.maxLength', 'field.isPassword']],
  [
    'a password that is not there',
    string().label('Password').required().isPassword(),
    undefined,
    ['field.isPassword'],
  ],

  ['a double name', name, 'Anne-Marie', []],
  ['a name with an apostrophe', name, "O'Neil", []],
  ['a name with the apostrophe of phones', name, 'O’Neil', []],
  ['a name that begins with a hyphen', name, '-Ann', ['field.lettersWithSpecialCharacters']],
  ['a name with a digit', name, 'Ann2', ['field.lettersWithSpecialCharacters']],
  ['an empty name', name, '', ['field.lettersWithSpecialCharacters']],
  ['an empty name that may be', string().lettersWithSpecialCharacters({ excludeEmptyString: true }), '', []],
  ['letters and a hyphen', string().onlyLetters(), 'Jean-Paul', ['field.onlyLetters']],
  ['digits are no emojis', string().noEmojis(), 'Paws #1 *', []],
  ['an emoji', string().noEmojis(), 'Paws 🐾', ['field.noEmojis']],
  ['a flag', string().noEmojis(), 'Paws 🇬🇧', ['field.noEmojis']],

  ['an e-mail', string().isCustomEmail(), 'a.b+c@d-e.co.uk', []],
  ['an e-mail without a dot', string().isCustomEmail(), 'a@b', ['field.email']],
  ['a postcode', string().isCorrectPostCode(marketplace), 'AB1', []],
  ['an empty postcode', string().isCorrectPostCode(marketplace), '', ['field.invalidPostcode']],
  ['a UUID in capitals', uuid, '0B1F8BD0-3C5E-4F0A-9D3C-8A7F5E2B1C4D', []],
  [
    'a UUID of version 1',
    uuid.label('Photo'),
    '0b1f8bd0-3c5e-1f0a-9d3c-8a7f5e2b1c4d',
    ['Value >0b1f8bd0-3c5e-1f0a-9d3c-8a7f5e2b1c4d< of Photo is not a valid UUID'],
  ],
  ['a number as text', string().isNumber(), '1e3', []],
  ['a number and a letter', string().isNumber(), '12a', ['field.isNumber']],
  ['the same breed of another species', otherBreed, breeds, ['mother: field.sameValue']],

  ['a text with a date', string().isDate(), 'born 2024-03-05', []],
  ['a text with a thirteenth month', string().isDate(), '2024-13-01', ['field.isDate']],
  ['six days ahead', date().lessThanTodayPlusWeeks(1), inDays(6), []],
  ['seven days ahead', date().lessThanTodayPlusWeeks(1), inDays(7), ['field.dateTooFarInFuture']],
  ['yesterday', date().isBeforeToday(), inDays(-1), []],
  ['today', date().isBeforeToday(), now, ['field.dateEarlierThan']],
  ['two years ago', date().lessThanInYears(3), inDays(-800), []],
  ['four years ago, as text', string().lessThanInYears(3), '2022-03-01', ['field.dateTooFarInThePast']],
  ['the time stamp zero', date().isTimestamp(), 0, ['field.isDate']],
  ['no date where none is needed', mixed().isTimestampOptionally(), '', []],
  ['words for a date', mixed().isTimestampOptionally(), 'soon', ['field.isDate']],
  [
    'a time stamp of next month',
    mixed().isLessThanTodayPlusWeeksOptionally(2),
    String(inDays(30).getTime()),
    ['field.dateTooFarInFuture'],
  ],
  ['a date nobody can read', string().parseAnyDateFormatAsIsoString(), 'soon', ['field.isDate']],

  ['a price at the minimum', minPrice, 10, [], dogs],
  ['a price below the minimum', minPrice, 9, ['field.priceTooSmall'], dogs],
  ['a price in pence below the minimum', minPrice, 999, ['field.priceTooSmall'], { data: dogs }],
  ['a price of a category without a minimum', minPrice, 0, [], { category: 'pets.cats' }],
  ['the highest price', number().maxPrice(marketplace), 2147483600, []],
  ['a price too high, as text', string().maxPrice(marketplace), '2147483601', ['field.maxPrice']],
  ['no price', number().maxPrice(marketplace), undefined, ['field.maxPrice']],
  ['half a pet', number().isInteger(), 1.5, ['field.notInteger']],
  ['a latitude out of range', number().isValidLatitude(), 91, ['field.maxValue']],
  ['no latitude', number().isValidLatitude(), undefined, ['field.locationRequired']],

  ['a country that is offered', string().country(), 'GB', [], { availableCountries: ['GB'] }],
  [
    'another country',
    string().country(),
    'FR',
    ['field.invalidCountrySelected'],
    { availableCountries: ['GB'] },
  ],
  ['a box that was never ticked', boolean().isTrue(), undefined, ['field.booleanTrue']],
  ['a box that has to be ticked', boolean().oneOf([true]), false, ['field.booleanTrue']],
  ['null where it is not accepted', string(), null, ['field.required']],
  ['an empty record', object().empty(), {}, []],
  ['a record that should be empty', object().label('Extra').empty(), { a: 1 }, ['Extra should be empty']],
])('%s', (_case, schema, value, expected, context = {}) => {
  expect(failuresOf(schema, value, context)).toEqual(expected);
});

test.each<[string, AnySchema, unknown, unknown]>([
  [
    'a time stamp before 2001 becomes that date',
    date().isTimestamp(),
    '953596800000',
    new Date(953596800000),
  ],
  [
    'a time stamp becomes an ISO text',
    mixed().transformTimestampToIsoString(),
    1709596800000,
    '2024-03-05T00:00:00.000Z',
  ],
  ['what is no number becomes null', number().isOptional(), '', null],
  ['a text becomes a list', array(string()).takeStringArray(), 'a,b', ['a', 'b']],
])('%s', (_case, schema, value, expected) => {
  expect(schema.validateSync(value)).toEqual(expected);
});

test('a message names the field, its label and the rule, but never what stands in a password field', () => {
  const valuesOf = (schema: AnySchema, value: unknown) => {
    const form = object({ field: schema });
    try {
      form.validateSync({ field: value });
    } catch (failure) {
      return Object(failure).message.values;
    }
  };
  const text = string().min(3).label('First name');
  const named = { path: 'field', label: 'First name', min: 3 };
  expect(valuesOf(text, 'ab')).toEqual({ ...named, value: 'ab', originalValue: 'ab' });
  expect(valuesOf(text.config({ inputType: 'password' }), 'ab')).toEqual(named);
  expect(JSON.stringify(valuesOf(password, 'secret'))).not.toContain('secret');
  expect(valuesOf(number().maxPrice(marketplace), 1e10)).toEqual({ max: '£2,147,483,600.00' });
});

describe('the date of birth of a listing', () => {
  const birth = DateTime.getTimestamp(inDays(-60));
  const listing = { publishedAt: inDays(-31).toISOString(), attributes: { dateOfBirth: String(birth) } };
  const expired = { listing, listingSurvivalTimeInDays: 30 };

  test.each<[string, number, object, boolean]>([
    ['may change while it is online', 1, { ...expired, listingSurvivalTimeInDays: 40 }, true],
    ['may not change after it has expired', 1, expired, false],
    ['may not change when it had expired before', 1, { listing, listingWasPreviouslyExpired: true }, false],
    ['may be sent again unchanged', birth, expired, true],
    ['may always be changed by a moderator', 1, { ...expired, user: { role: 'Moderator' } }, true],
    ['may change before it is published', 1, { ...expired, listing: {} }, true],
  ])('%s', (_case, value, context, isAccepted) => {
    const schema = date().isChangingDateOfBirthAfterListingExpiry();
    expect(failuresOf(schema, new Date(value), context)).toHaveLength(isAccepted ? 0 : 1);
  });
});

test('unknown keys of a record are an exception, not a failure', () => {
  const schema = object({ name: string() }).onlyDefined();
  expect(failuresOf(schema, { name: 'a', id: 1 }, { allowedKeys: ['id'] })).toEqual([]);
  expect(() => failuresOf(schema, { x: 1, y: 1 })).toThrow('Unknown keys: x, y');
});

test('what a schema says of its form control adds up', () => {
  const schema = string().config({ testId: 'email' }).required().config({ inputType: 'select' });
  expect(schema.config()).toEqual({ testId: 'email', inputType: 'select' });
  expect(() => schema.meta()).toThrow('Please use the `config` method instead of `meta`.');
  expect('isUUID' in addIsUUIDValidator(schemaBuilder).string()).toBe(true);
});
