/*
 * Runs the sign-in attempt inside a real auth provider and a real native stack, since an attempt
 * depends on both: on the screen's blur and on the stored tokens. A small screen starts attempts
 * and publishes its state on an object that the tests read between their acts.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AuthContextController } from '@/services/session/AuthContextController';
import { startAuthorizing } from '@/services/session/authState';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { useAuth } from '@/services/session/useAuth';
import { useAuthDispatch } from './useAuthDispatch';
import { type Holds, useSignInAttempt } from './useSignInAttempt';

const Stack = createNativeStackNavigator();
const Empty = () => null;
/**
 * Shaped like a JWT, with a readable user in its middle part.
 */
const pair = { token: `head.${btoa('{"id":"ann"}')}.sign`, refreshToken: 'r' };

const openSignIn = () => {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  // Placeholders until the first render puts the real ones in.
  const screen = { isBusy: false, press: (): Holds => () => false };
  const SignIn = () => {
    const attempt = useSignInAttempt();
    const dispatch = useAuthDispatch();
    const { isAuthorizing } = useAuth();
    // Written anew at each render, so the tests see the latest state and press with the latest
    // closures.
    Object.assign(screen, {
      isBusy: attempt.isRunning || isAuthorizing,
      press: () => {
        // As on a real screen, the auth state is busy too, and ending the attempt has to clear
        // both.
        dispatch(startAuthorizing());
        return attempt.begin();
      },
    });
    return null;
  };
  render(
    <AuthContextController>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="SignIn" component={SignIn} />
          <Stack.Screen name="Advert" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </AuthContextController>,
  );
  return { navigation, screen };
};

test('an attempt whose screen was covered is over, and the screen can be used when one comes back', () => {
  const { navigation, screen } = openSignIn();
  let first = () => false;
  act(() => {
    first = screen.press();
  });
  expect([first(), screen.isBusy]).toEqual([true, true]);

  act(() => navigation.navigate('Advert'));
  expect(first()).toBe(false);
  act(() => navigation.goBack());
  // Coming back doesn't revive it: the blur has cleared the current attempt, and nothing sets this
  // one again.
  expect([first(), screen.isBusy]).toEqual([false, false]);

  let second = () => false;
  act(() => {
    second = screen.press();
  });
  expect([first(), second()]).toEqual([false, true]);
});

test('it outlives the end of an older session, and no session that begins meanwhile', async () => {
  const { screen } = openSignIn();
  let holds = () => false;
  act(() => {
    holds = screen.press();
  });
  const storage = MobileAuthTokenStorage.getInstance();
  // With no token stored, the attempt holds whichever session was there when it began.
  await act(() => storage.setAuthToken(undefined));
  expect(holds()).toBe(true);
  // Now the session is another one and has a token, so both ways to hold are gone.
  await act(() => storage.setAuthToken(pair));
  expect(holds()).toBe(false);
});
