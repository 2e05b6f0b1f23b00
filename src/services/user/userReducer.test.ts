import { TwoFactorAuthType } from '@/shared-common/schema.generated';
import type { MinimalUserFragment } from './user.generated';
import {
  deleteSecondaryPhoneNumber,
  set2FASetting,
  setEmail,
  setPhoneNumber,
  setProfileImage,
  setUser,
  setUserBreederDirectory,
  setUserKcLicense,
  setUserLicense,
  setUserLoading,
  setUserLocation,
  type UserAction,
} from './userActions';
import { userReducer } from './userReducer';

const phoneNumber = { countryCode: '44', number: '123' };
const location = { raw: 'Leeds', postalCode: 'LS1' };
const user: MinimalUserFragment = {
  id: '1',
  about: 'Kept',
  twoFactorAuthentication: TwoFactorAuthType.Off,
  profileImage: { id: '9', originalImage: 'old.png' },
  contactDetails: {
    email: 'a@b.example',
    phoneNumber,
    secondaryPhoneNumber: phoneNumber,
    location,
    locationV3: location,
  },
  verifications: { email: true, phoneNumber: false, gmail: true },
  license: { number: 'L1' },
  kcLicense: { number: 'K1' },
  breederDirectory: { about: 'Us', breeds: ['pug'], breedTypes: ['toy'] },
};
const state = { isLoading: false, user };

test.each<[string, UserAction, Partial<MinimalUserFragment>]>([
  [
    'a new e-mail is not verified',
    setEmail('c@d.example'),
    {
      contactDetails: { ...user.contactDetails, email: 'c@d.example' },
      verifications: { ...user.verifications, email: false },
    },
  ],
  [
    'a new number is verified',
    setPhoneNumber({ ...phoneNumber, extension: '7' }),
    {
      contactDetails: { ...user.contactDetails, phoneNumber: { ...phoneNumber, extension: '7' } },
      verifications: { ...user.verifications, phoneNumber: true },
    },
  ],
  [
    'a location goes to both places',
    setUserLocation({ raw: 'York' }),
    { contactDetails: { ...user.contactDetails, location: { raw: 'York' }, locationV3: { raw: 'York' } } },
  ],
  [
    'a picture can be taken away',
    setProfileImage(undefined),
    { profileImage: { id: '', originalImage: '' } },
  ],
  [
    'two-factor sign-in',
    set2FASetting(TwoFactorAuthType.Sms),
    { twoFactorAuthentication: TwoFactorAuthType.Sms },
  ],
  [
    'the second number goes',
    deleteSecondaryPhoneNumber(),
    { contactDetails: { ...user.contactDetails, secondaryPhoneNumber: undefined } },
  ],
  [
    'breeds keep their types',
    setUserBreederDirectory(['cob'], 'We'),
    { breederDirectory: { about: 'We', breeds: ['cob'], breedTypes: ['toy'] } },
  ],
  ['a licence', setUserLicense({ number: 'L2' }), { license: { number: 'L2' } }],
  ['a club licence', setUserKcLicense({ number: 'K2' }), { kcLicense: { number: 'K2' } }],
])('%s', (_name, action, changes) => {
  expect(userReducer(state, action)).toEqual({ isLoading: false, user: { ...user, ...changes } });
  expect(() => userReducer({ isLoading: false }, action)).toThrow(/when (the )?user (does )?not exists/);
});

test.each<[string, UserAction]>([
  ['the user', setUser(structuredClone(user))],
  ['the loading flag', setUserLoading(false)],
  ['the e-mail', setEmail('a@b.example')],
  ['the number', setPhoneNumber({ ...phoneNumber })],
  ['the location', setUserLocation({ ...location })],
  ['the picture', setProfileImage('old.png')],
  ['two-factor sign-in', set2FASetting(TwoFactorAuthType.Off)],
  ['the breeds', setUserBreederDirectory(['pug'], 'Us')],
  ['the licence', setUserLicense({ number: 'L1' })],
  ['the club licence', setUserKcLicense({ number: 'K1' })],
])('%s that is held already redraws nobody', (_name, action) => {
  expect(userReducer(state, action)).toBe(state);
});

test('a sign-out takes the user away', () => {
  expect(userReducer(state, setUser())).toEqual({ isLoading: false, user: undefined });
});
