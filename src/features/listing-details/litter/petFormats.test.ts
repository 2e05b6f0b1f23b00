/*
 * Pins down how a pet's price, deposit and sex are shown, using English texts and the settings of
 * one marketplace.
 */
import { marketplace } from '@/sites/brindlewick/marketplace';
import { setupTranslations, t } from '@/translations/i18n';
import { formatPetDeposit, formatPetPrice, getPetGender } from './petFormats';

beforeAll(() => setupTranslations('en'));

// The formatters in this table run while tests are being collected, before beforeAll has set up
// translations, so these rows must not depend on them.
test.each([
  [
    'prices are whole units',
    formatPetPrice({ price: { amount: 1500, currency: 'GBP' } }, 'en', marketplace),
    '£1,500',
  ],
  ['no price', formatPetPrice({}, 'en', marketplace), '£0'],
  [
    'deposits are cents, in the currency of the price',
    formatPetDeposit({ depositAmount: 30000, price: { amount: 900, currency: 'EUR' } }, 'en', marketplace),
    '€300',
  ],
])('%s', (_name, text, expected) => {
  expect(text).toBe(expected);
});

// Here getPetGender is called inside the test, when the labels can already be translated.
test.each([
  ['pets.cats.sex.female', { icon: 'Female', label: 'Female' }],
  ['pets.dogs.sex.male', { icon: 'Male', label: 'Male' }],
  [null, undefined],
])('the sex %s', (gender, expected) => {
  expect(getPetGender({ gender }, t)).toEqual(expected);
});
