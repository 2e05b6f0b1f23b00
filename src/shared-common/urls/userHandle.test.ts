import { slugify } from './slugify';
import { extractIdFromUserSlug, makeUserHandle, type PublicUser, slugForUser } from './userHandle';

const id = '0b1f8bd0-3c5e-4f0a-9d3c-8a7f5e2b1c4d';
const person = { firstName: 'Anna', lastName: 'Smith' };

test.each<[string, string, PublicUser['generalInformations'], string]>([
  ['a private person', 'Anna S.', person, 'anna-s'],
  ['a person without a last name', 'Anna .', { firstName: 'Anna' }, 'anna'],
  ['a breeder with a name', 'Happy Paws', { ...person, profileName: 'Happy Paws' }, 'happy-paws'],
  ['a breeder with a blank name', 'Anna S.', { ...person, profileName: ' ' }, 'anna-s'],
  [
    'a company',
    'Æro & Co',
    { ...person, userType: { type: 'CompanyFree' }, companyName: 'Æro & Co' },
    'aro-co',
  ],
  ['a rescue without a name', 'Anna S.', { ...person, userType: { type: 'Rescue' } }, 'anna-s'],
  ['a rescue with an empty name', '', { ...person, userType: { type: 'Rescue' }, charityName: '' }, 'user'],
  ['a name in another script', 'Собака', { ...person, profileName: 'Собака' }, 'user'],
])('%s is shown as "%s", and its slug leads back to the id', (_case, handle, generalInformations, words) => {
  const user = { id, generalInformations };
  expect(makeUserHandle(user)).toBe(handle);
  expect(slugForUser(user)).toBe(`${words}-${id}`);
  expect(extractIdFromUserSlug(slugForUser(user))).toBe(id);
});

test('a user without general information has no handle', () => {
  expect(() => slugForUser({ id })).toThrow(
    expect.objectContaining({
      name: 'UserMissingGeneralInformations',
      message: `[makeUserHandle]: User ${id} is missing generalInformations`,
    }),
  );
});

test.each([
  ['Braque François (small)', 'braque-francois-small'],
  ['Stable, Fence & Farm', 'stable-fence-farm'],
  ['  Łódź · Straße_1/2 ', 'lodz-strase-1-2'],
  ['?!', ''],
])('"%s" becomes "%s"', (text, slug) => {
  expect(slugify(text)).toBe(slug);
});
