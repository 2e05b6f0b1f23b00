/*
 * Checks how the form's values become the server's input: an empty profile name is dropped, and a
 * password goes when a social account is used.
 */
import type { RegisterUserInput } from '@/shared-common/schema.generated';
import { toRegisterInput } from './toRegisterInput';

const names = { type: 'Breeder', firstName: 'Ann', lastName: 'Lee', receiveNewsletter: false } as const;
const social = { ...names, socialType: 'Gmail', socialAccessToken: 's' } as const;

test.each<[string, RegisterUserInput, RegisterUserInput]>([
  [
    'an empty profile name is none',
    { ...names, profileName: '', password: 'p' },
    { ...names, password: 'p' },
  ],
  ['a profile name', { ...names, profileName: 'Combe' }, { ...names, profileName: 'Combe' }],
  ['a password typed before a social account was chosen', { ...social, password: 'half' }, social],
])('%s', (_name, values, input) => {
  // toEqual ignores keys that are undefined, so the second case passes although its result carries
  // an undefined password.
  expect(toRegisterInput(values)).toEqual(input);
});
