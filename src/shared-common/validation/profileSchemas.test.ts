import type { AnySchema } from 'yup';
import { inTimeZone } from '../../../scripts/tests/inTimeZone';
import { ContactDetailsInputSchema } from './ContactDetailsInputSchema';
import { PostalCodeSchemaCorrectnessValidator } from './carried/locationSchemas';
import { getKcLicenseInputSchema, getLicenseInputSchema } from './licenseSchemas';
import { failuresOf } from './testing/failuresOf';
import { UserAboutSchema } from './UserAboutSchema';
import { UserGeneralInformationsSchema } from './UserGeneralInformationsSchema';
import { toWebsiteUrl, websiteValidator } from './website';

test.each([
  ['paws.co.uk', 'https://paws.co.uk'],
  [' /paws.co.uk/about ', 'https://paws.co.uk/about'],
  ['http://paws.co.uk/@anna', 'http://paws.co.uk/@anna'],
  ['', undefined],
  ['happy paws.co.uk', undefined],
  ['ftp://paws.co.uk', undefined],
  ['paws', undefined],
  ['.paws.co', undefined],
  ['paws..co', undefined],
  ['HTTPS://paws.co.uk', undefined],
  ['tel:1@b.com', undefined],
  ['intent:x@b.com', undefined],
  ['https://paws.co.uk@evil.example', undefined],
])('a website typed as "%s" opens as %s', (typed, url) => {
  expect(toWebsiteUrl(typed)).toBe(url);
  expect(failuresOf(websiteValidator, typed)).toEqual(url || !typed ? [] : ['field.websiteIsInvalid']);
});

const dogs = 'pets.dogs';
const beagle = 'pets.dogs.breed.beagle';
const breedAttribute = {
  name: 'breed',
  options: [beagle],
  filterable: true,
  category: dogs,
  isMainAttribute: true,
};
const sites = {
  strict: {
    breederDirectory: { categories: [dogs], maxNumberOfBreeds: 5 },
    breedersLicense: {
      hasIssuingAuthority: true,
      issuingAuthorityRequired: true,
      hasExpiryDate: true,
      hasDocument: true,
    },
    kcLicense: { hasIssuingAuthority: true, hasExpiryDate: false },
  },
  lenient: {
    breederDirectory: { categories: [], maxNumberOfBreeds: 5 },
    breedersLicense: {
      hasIssuingAuthority: true,
      issuingAuthorityRequired: false,
      hasExpiryDate: false,
      hasDocument: false,
    },
    kcLicense: { hasIssuingAuthority: false, hasExpiryDate: false },
  },
};
const breeder = (site: keyof typeof sites) =>
  getLicenseInputSchema(sites[site], { [dogs]: [breedAttribute] });
const kennelClub = (site: keyof typeof sites) => getKcLicenseInputSchema(sites[site]);
const license = { number: '123', isValid: true };
const expiryDate = new Date(Date.now() + 24 * 60 * 60 * 1000);
const licensePhoto = '0b1f8bd0-3c5e-4f0a-9d3c-8a7f5e2b1c4d';
const whole = { ...license, authorityName: 'Leeds', expiryDate, licensePhoto };

test.each(['Europe/London', 'America/Los_Angeles', 'Australia/Sydney'])(
  'a licence may run out tomorrow, not today, at any hour in %s',
  (timeZone) => {
    const at = (hour: number) => new Date(2026, 2, 4, hour);
    inTimeZone(timeZone, () => {
      for (const hour of [1, 12, 23]) {
        jest.useFakeTimers({ now: at(hour) });
        const schema = breeder('strict');
        jest.useRealTimers();
        const check = (day: string) => schema.isValidSync({ ...whole, expiryDate: new Date(day) });
        expect([check('2026-03-04'), check('2026-03-05')]).toEqual([false, true]);
      }
    });
  },
);

const location = { postalCode: 'LS1 1AA', raw: '{}', coordinates: { latitude: 53.8, longitude: -1.5 } };
const person = { type: 'Individual', firstName: 'Ann', lastName: 'Lee' };

test.each<[string, AnySchema, unknown, string[]]>([
  ['a whole licence', breeder('strict'), whole, []],
  ['no licence', breeder('strict'), null, []],
  [
    'a licence that has run out',
    breeder('strict'),
    { ...whole, expiryDate: new Date(0) },
    ['expiryDate: field.dateLaterThan'],
  ],
  [
    'a bare licence where more is asked',
    breeder('strict'),
    license,
    ['authorityName', 'expiryDate', 'licensePhoto'].map((field) => `${field}: field.required`),
  ],
  ['a bare licence where that is enough', breeder('lenient'), { ...license, authorityName: null }, []],
  ['a breed of the site', breeder('strict'), { ...whole, breeds: [beagle] }, []],
  [
    'a breed of another site',
    breeder('lenient'),
    { ...license, breeds: [beagle] },
    ['breeds[0]: field.oneOf'],
  ],
  [
    'more breeds than allowed',
    breeder('strict'),
    { ...whole, breeds: Array(6).fill(beagle) },
    ['breeds: field.maxArrayLength'],
  ],
  [
    'a kennel-club licence stored without a photo',
    kennelClub('lenient'),
    { number: '123', licensePhoto: null },
    [],
  ],
  [
    'a kennel-club licence without its authority',
    kennelClub('strict'),
    { number: '12' },
    ['number: field.minLength', 'authorityName: field.required'],
  ],
  [
    'a field that the site does not ask for',
    kennelClub('lenient'),
    { number: '123', expiryDate },
    ['this object contains unknown properties: expiryDate'],
  ],

  [
    'contact details without a location',
    ContactDetailsInputSchema,
    { phoneNumber: '1', location: null, email: null },
    [],
  ],
  ['a location', ContactDetailsInputSchema, { location }, []],
  [
    'a location without its place on the map',
    ContactDetailsInputSchema,
    { location: { ...location, postalCode: '', coordinates: undefined } },
    ['postalCode', 'coordinates.latitude', 'coordinates.longitude'].map(
      (part) => `location.${part}: field.locationRequired`,
    ),
  ],
  [
    'an address with a "+"',
    ContactDetailsInputSchema,
    { email: 'a+b@c.com' },
    ['email: field.emailSubaddressingDisallowed'],
  ],
  [
    'an empty postcode',
    PostalCodeSchemaCorrectnessValidator({ postcodeRegex: /./ }),
    '',
    ['field.invalidPostcode'],
  ],

  ['a private person', UserGeneralInformationsSchema(), { ...person, companyName: null }, []],
  [
    'a name of blanks',
    UserGeneralInformationsSchema(),
    { ...person, firstName: '  ' },
    ['firstName: field.required', 'firstName: field.lettersWithSpecialCharacters'],
  ],
  [
    'a breeder without a profile name',
    UserGeneralInformationsSchema(),
    { ...person, type: 'Breeder' },
    ['profileName: field.required'],
  ],
  [
    'a profile name with an emoji',
    UserGeneralInformationsSchema(),
    { ...person, profileName: 'Paws 🐾' },
    ['profileName: field.noEmojis'],
  ],
  [
    'a small company without a name',
    UserGeneralInformationsSchema(),
    { ...person, type: 'CompanySmall', companyId: '1' },
    ['companyName: field.required'],
  ],
  ['a short story', UserAboutSchema, 'a'.repeat(99), ['field.minLength']],
])('%s', (_case, schema, value, expected) => {
  expect(failuresOf(schema, value)).toEqual(expected);
});
