import type { MinimalUserFragment } from '@/services/user/user.generated';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { marketplace as brindlewick } from '@/sites/brindlewick/marketplace';
import { marketplace as dravenmoor } from '@/sites/dravenmoor/marketplace';
import { marketplace as quarvit } from '@/sites/quarvit/marketplace';
import { isMarketer, isMarketerBreederAccount, isSelfServiceBreeder } from './accountKinds';
import { isMarketerMainAccount } from './carried/isMarketerMainAccount';
import { getFields } from './contactFields';
import { type ContactValues, mapLocationValues, toContactInput, toContactValues } from './contactValues';

const number = { countryCode: '+44', number: '7700', extension: null, preferredContactMethod: null };
const person = (contactDetails: object = {}, account: object = {}) =>
  ({
    id: 'ann',
    generalInformations: { userType: { type: UserTypeEnum.Individual } },
    contactDetails: { phoneNumber: number, ...contactDetails },
    ...account,
  }) as MinimalUserFragment;

const show = (marketplace: MarketplaceConfig, user: MinimalUserFragment, isSecondaryRevealed = false) =>
  getFields({ marketplace, user, isSecondaryRevealed })
    .filter(({ hidden }) => !hidden)
    .map(({ name }) => name.replace('secondaryPhoneNumber', 'second').replace(/^.*ContactMethod$/, 'by'))
    .join(' ');

test.each([
  ['Brindlewick', brindlewick, person(), false, 'phoneNumber location email'],
  ['Quarvit', quarvit, person(), false, 'phoneNumber second.addPhoneNumberLink location email'],
  ['Quarvit, second number asked for', quarvit, person(), true, 'phoneNumber second location email'],
  [
    'Quarvit, second number stored',
    quarvit,
    person({ secondaryPhoneNumber: number }),
    false,
    'phoneNumber second location email',
  ],
  [
    'Dravenmoor',
    dravenmoor,
    person(),
    false,
    'phoneNumber by second.addPhoneNumberLink availability notAvailableOnSundays location email',
  ],
  [
    'Dravenmoor, calls only',
    dravenmoor,
    person({ phoneCallsOnly: true, secondaryPhoneNumber: number }),
    false,
    'phoneNumber by second by availability notAvailableOnSundays phoneCallsOnly location email',
  ],
  [
    'Dravenmoor, looked after by the operator',
    dravenmoor,
    person({}, { isFullServiceBreeder: true }),
    true,
    'phoneNumber by second by availability notAvailableOnSundays phoneCallsOnly location email',
  ],
])('%s', (_name, marketplace, user, isRevealed, expected) => {
  expect(show(marketplace, user, isRevealed)).toBe(expected);
});

const kinds = { isMarketer, isMarketerMainAccount, isMarketerBreederAccount, isSelfServiceBreeder };

test.each<[UserTypeEnum, object, (keyof typeof kinds)[]]>([
  [UserTypeEnum.Marketer, {}, ['isMarketer', 'isMarketerMainAccount']],
  [UserTypeEnum.Marketer, { marketerId: 'm' }, ['isMarketer']],
  [UserTypeEnum.Breeder, { marketerId: 'm' }, ['isMarketer', 'isMarketerBreederAccount']],
  [UserTypeEnum.Breeder, { isFullServiceBreeder: true }, []],
  [UserTypeEnum.Individual, {}, ['isSelfServiceBreeder']],
])('%s with %j counts as %j', (type, account, expected) => {
  const user = person({}, { generalInformations: { userType: { type } }, ...account });
  expect(Object.entries(kinds).flatMap(([name, is]) => (is(user) ? [name] : []))).toEqual(expected);
});

const second = { countryCode: '+1', number: '555', extension: '' };

test.each<[string, Partial<ContactValues>, object, object]>([
  ['an e-mail address alone', { email: 'new@b.example' }, {}, { email: 'new@b.example' }],
  [
    'the way to reach the first number, which itself never travels here',
    { phoneNumber: second, preferredContactMethod: 'Call' },
    { phoneNumber: number },
    {
      primaryPhoneNumber: { number: '', countryCode: '', extension: '', preferredContactMethod: 'Call' },
    },
  ],
  [
    'a second number has the code of the first',
    { secondaryPhoneNumber: second },
    { phoneNumber: number },
    { secondaryPhoneNumber: { ...second, countryCode: '+44' } },
  ],
  [
    'or its own, where there is no first',
    { secondaryPhoneNumber: second },
    {},
    { secondaryPhoneNumber: second },
  ],
  [
    'the way to reach a second number goes with the stored one',
    { secondaryContactMethod: 'Text' },
    { secondaryPhoneNumber: { ...second, number: '777' } },
    { secondaryPhoneNumber: { ...second, number: '777', preferredContactMethod: 'Text' } },
  ],
  ['but not without one', { secondaryContactMethod: 'Text' }, {}, {}],
])('what is sent: %s', (_name, changes, saved, expected) => {
  const values = { ...toContactValues(saved), ...changes };
  expect(toContactInput(changes, values, saved)).toEqual(expected);
});

test('a stored address loses the names of its types, and what is null', () => {
  const stored = {
    __typename: 'UserLocationV3',
    raw: null,
    postalCode: 'BA11',
    coordinates: { __typename: 'Coordinates', latitude: 1, longitude: 2 },
  } as const;
  expect(mapLocationValues(stored)).toEqual({
    postalCode: 'BA11',
    coordinates: { latitude: 1, longitude: 2 },
  });
});
