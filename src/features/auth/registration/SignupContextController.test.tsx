import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { amplitude } from '@/services/analytics/amplitude';
import { setupTranslations } from '@/translations/i18n';
import { useSignupContext } from './SignupContext';
import { SignupContextController } from './SignupContextController';

setupTranslations('en');
jest.spyOn(amplitude, 'signupSubmitted').mockImplementation();
jest.spyOn(amplitude, 'authSuccessSeen').mockImplementation();
let mockSignUp: () => Promise<void>;
jest.mock('./useSignup', () => ({ useSignup: () => ({ signUp: () => mockSignUp() }) }));

const typed = {
  email: 'ann@demo.example',
  password: 'Long enough 1',
  firstName: 'Ann',
  lastName: 'Lee',
  type: 'Individual',
  receiveNewsletter: false,
} as const;

const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationRouteContext value={{ key: 'auth', name: 'Auth' }}>
    <SignupContextController>{children}</SignupContextController>
  </NavigationRouteContext>
);

test('what was typed stays after a failed sign-up, and is forgotten after one that went well', async () => {
  const { result } = renderHook(useSignupContext, { wrapper });
  const { form } = result.current;
  act(() => {
    for (const [name, value] of Object.entries(typed)) form.setValue(name as keyof typeof typed, value);
  });
  const onActivationSent = jest.fn();
  const submit = () =>
    act(() => result.current.onSignup({ begin: () => () => true, end: () => {} }, onActivationSent));

  mockSignUp = () => Promise.reject(new Error('refused'));
  await submit();
  expect(onActivationSent).not.toHaveBeenCalled();
  expect(form.getValues()).toMatchObject(typed);

  mockSignUp = () => Promise.resolve();
  await submit();
  expect(onActivationSent).toHaveBeenCalledWith(typed.email);
  expect(form.getValues()).toEqual({});
});
