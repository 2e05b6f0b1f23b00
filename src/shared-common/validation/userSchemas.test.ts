import type { AnySchema } from 'yup';
import {
  CompleteResetPasswordSchema,
  UpdateMyPasswordSchema,
  UserPasswordInputSchema,
} from './carried/passwordSchemas';
import { ModeratorConfirmPhoneNumberSchema } from './carried/phoneNumberSchemas';
import { RegisterUserUsingTokenAndSocialSchema } from './carried/RegisterUserUsingTokenAndSocialSchema';
import { EmailDomainValidationSchema, Update2FASettingSchema } from './carried/userOperationSchemas';
import { ResetPasswordSchema } from './ResetPasswordSchema';
import { RegisterUserSchema } from './registerUserSchemas';
import { failuresOf } from './testing/failuresOf';

const person = { type: 'Individual', firstName: 'Anne-Marie', lastName: "O'Neil", receiveNewsletter: false };
const signUp = { ...person, email: 'anna@mail.com', password: 'Abcdefg!' };
const social = { ...person, socialAccessToken: 'token', socialType: 'Apple' };
const needsSocial = ['socialAccessToken', 'socialType'].map(
  (field) => `${field}: social-access-token-required`,
);

test.each<[string, object, string[]]>([
  ['with a password', signUp, []],
  ['with what the API and the text fields leave empty', { ...signUp, profileName: '', userIntent: null }, []],
  [
    'with a "+" in the address',
    { ...signUp, email: 'a+b@mail.com' },
    ['email: field.emailSubaddressingDisallowed'],
  ],
  [
    'with neither password nor token',
    { ...signUp, password: undefined },
    ['password: field.required', ...needsSocial],
  ],
  [
    'with an empty token for a password',
    { ...signUp, password: '', socialAccessToken: '', socialType: 'Apple' },
    [
      'password: field.minLength',
      'password: field.isPassword',
      'password: field.required',
      needsSocial[0] ?? '',
    ],
  ],
  ['by a service that keeps the address', social, []],
  ['by a service that gives the address', { ...social, socialType: 'Facebook' }, ['email: field.required']],
  [
    'with a way back to another site',
    { ...signUp, redirectUrl: 'https://evil.example' },
    ['redirectUrl: Invalid redirect URL'],
  ],
  ['with a way back', { ...signUp, redirectUrl: '/account/' }, []],
  ['of a breeder without a profile name', { ...signUp, type: 'Breeder', profileName: '' }, []],
  [
    'of a breeder named by a digit',
    { ...signUp, type: 'Breeder', profileName: '4 Paws' },
    ['profileName: field.lettersWithSpecialCharacters'],
  ],
  [
    'of a company without a name',
    { ...signUp, type: 'CompanyFree', companyId: '1' },
    ['companyName: field.required'],
  ],
  [
    'of a rescue without an id',
    { ...signUp, type: 'Rescue', charityName: 'Paws', charityId: ' ' },
    ['charityId: field.required'],
  ],
  ['with a long name between blanks', { ...signUp, firstName: ` ${'a'.repeat(50)} ` }, []],
  ['with an unknown type', { ...signUp, type: 'Cat' }, ['type: field.oneOf']],
])('a sign-up %s', (_case, input, expected) => {
  expect(failuresOf(RegisterUserSchema, { input }).sort()).toEqual(
    expected.map((each) => `input.${each}`).sort(),
  );
});

const changed = { currentPassword: 'Abcdefg!', password: 'Abcdefg?' };

test.each<[string, AnySchema, unknown, string[]]>([
  [
    'a registration token',
    RegisterUserUsingTokenAndSocialSchema,
    { input: { ...person, registrationToken: 't' } },
    [],
  ],
  [
    'no token at all',
    RegisterUserUsingTokenAndSocialSchema,
    { input: person },
    ['registrationToken: field.required', ...needsSocial].map((each) => `input.${each}`),
  ],
  ['an address without a dot', ResetPasswordSchema, { email: 'a@b' }, ['email: field.email']],
  ['no address', ResetPasswordSchema, { email: '' }, ['email: field.required']],
  ['no change of password', UserPasswordInputSchema, null, []],
  [
    'a confirmation that differs',
    UserPasswordInputSchema,
    { ...changed, confirmPassword: 'Abcdefg#' },
    ['confirmPassword: field.matchPassword'],
  ],
  [
    'the password of before',
    UpdateMyPasswordSchema,
    { input: { ...changed, password: 'Abcdefg!' } },
    ['input.password: field.samePassword'],
  ],
  ['no input', UpdateMyPasswordSchema, {}, ['input: field.required']],
  [
    'a reset without its token',
    CompleteResetPasswordSchema,
    { input: { password: 'Abcdefg!' } },
    ['input.token: field.required'],
  ],
  [
    'a short domain between blanks',
    EmailDomainValidationSchema,
    { domain: ' ab ' },
    ['domain: field.minLength'],
  ],
  ['a setting in lower case', Update2FASettingSchema, { setting: 'sms' }, ['setting: field.oneOf']],
  [
    'a phone number with letters',
    ModeratorConfirmPhoneNumberSchema,
    { userId: '1', phoneNumber: { number: '1234567x', countryCode: '44' } },
    ['phoneNumber.number: field.isNumber'],
  ],
])('%s', (_case, schema, value, expected) => {
  expect(failuresOf(schema, value)).toEqual(expected);
});
