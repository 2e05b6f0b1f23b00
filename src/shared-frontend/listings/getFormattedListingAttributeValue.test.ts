import {
  getFormattedListingAttributeValue,
  type PetAgeDistanceOptions,
} from '@/shared-frontend/listings/getFormattedListingAttributeValue';
import { marketplace as brindlewick } from '@/sites/brindlewick/marketplace';
import { marketplace as dravenmoor } from '@/sites/dravenmoor/marketplace';
import { setupTranslations, t } from '@/translations/i18n';
import { inTimeZone } from '../../../scripts/tests/inTimeZone';

const today = Date.parse('2024-03-05T12:00:00Z');
const hour = 3_600_000;
const ago = (hours: number) => String(today - hours * hour);

beforeAll(() => setupTranslations('en'));

const onPage: PetAgeDistanceOptions = {
  emptyDistanceTranslationKey: 'justBornToday',
  negativePrefixTranslationKey: 'dueIn',
  includeAgeLabel: false,
};
const onCard: PetAgeDistanceOptions = {
  ...onPage,
  emptyDistanceTranslationKey: 'justBorn',
  onlyFirstUnit: true,
};
const read = (
  name: string,
  value: string | undefined,
  { site = brindlewick, ages = onPage, isOnCard = false } = {},
) =>
  getFormattedListingAttributeValue({
    name,
    value,
    config: {
      marketplace: site,
      translate: t,
      today,
      petAgeDistanceOptions: ages,
      source: isOnCard ? 'listing-tile' : undefined,
    },
  });

test.each([
  ['breed', '', undefined],
  ['sire', 'Rex of Kent', undefined],
  ['brand', 'Stübben', 'Stübben'],
  ['livingArea', '140', '140 m²'],
  ['height', '163', '16.04 hh'],
  ['height', '0', undefined],
  ['height', 'tall', undefined],
  ['numberOfMales', '0', undefined],
  ['numberOfMales', '2', '2 male'],
  ['microchipID', '981,982', '981, 982'],
  ['rooms', '1', '1 room'],
  ['rooms', '3', '3 rooms'],
  ['birthYear', '2015', '2015'],
  ['sex', 'pets.dogs.sex.female,pets.dogs.sex.male', 'Female, Male'],
  ['vaccinations', 'all, as advised', undefined],
  ['readyToLeave', '2024-03-04', 'Available now'],
  ['readyToLeave', '2024-03-05', '5 Mar 2024'],
  ['readyToLeave', 'soon', undefined],
  ['dateOfBirth', '0', undefined],
  ['dateOfBirth', 'spring', undefined],
])('%s %j reads %j', (name, value, expected) => {
  expect(read(name, value)).toBe(expected);
});

test.each([
  ['3 hours ago', ago(3), 'Just Born Today', 'Just Born'],
  ['10 days ago', ago(240), '1 week, 3 days', '1 week'],
  ['in 5 hours', ago(-5), 'Due in 1 day', 'Due in 1 day'],
  ['in 3 days', ago(-72), 'Due in 3 days', 'Due in 3 days'],
  ['15 weeks ago', ago(15 * 168), '15 weeks', '15 weeks'],
  ['half a year ago', '2023-09-01', '6 months, 4 days', '6 months'],
  ['over a year ago', '2023-02-01', '1 year, 1 month', '1 year'],
])('born %s: the page says %j, the card less', (_name, value, page, card) => {
  expect(read('dateOfBirth', value)).toBe(page);
  expect(read('dateOfBirth', value, { ages: onCard })).toBe(card);
});

test('the card shows ages, other sites centimetres', () => {
  expect(read('birthYear', '2015', { isOnCard: true })).toBe('9 years');
  expect(read('height', '163', { site: dravenmoor })).toBe('163 cm');
});

test('the age can stand beside the date, or behind its label', () => {
  expect(read('dateOfBirth', '2024-02-24', { ages: { showDobAndAge: true } })).toBe(
    '24 Feb 2024 (1 week, 3 days)',
  );
  expect(read('dateOfBirth', '2024-02-24', { ages: {} })).toBe('Age: 1 week, 3 days');
});

test('a day of leaving is the same day in America', () => {
  inTimeZone('America/New_York', () =>
    expect(read('readyToLeave', '2024-03-05', { site: dravenmoor })).toBe('Mar 5, 2024'),
  );
});
