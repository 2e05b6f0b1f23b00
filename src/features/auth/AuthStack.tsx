import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { AUTH_ROUTE } from '@/navigation/routes';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { Experiments } from '@/services/flags/Experiments';
import { useExperiment } from '@/services/flags/useExperiment';
import { SignupOptionalSteps } from '@/shared-common/enums/SignupOptionalSteps';
import { marketplace } from '@/sites';
import { ActivateEmail } from './activation/ActivateEmail';
import { ConfirmEmail } from './activation/ConfirmEmail';
import type { PasswordScreenParams } from './authParams';
import { NewLogin } from './code/NewLogin';
import { NewLoginNameCollection } from './code/NewLoginNameCollection';
import { NewLoginUserIntent } from './code/NewLoginUserIntent';
import { NewLoginUserType } from './code/NewLoginUserType';
import { OtpVerification } from './code/OtpVerification';
import { ForgotPassword } from './password/ForgotPassword';
import { Login } from './password/Login';
import { AccountCreationWarningModal } from './registration/AccountCreationWarningModal';
import { AccountDetails } from './registration/AccountDetails';
import { CreateAccount } from './registration/CreateAccount';
import { SelectAccountType } from './registration/SelectAccountType';
import { SelectUserIntent } from './registration/SelectUserIntent';
import { SignupContextController } from './registration/SignupContextController';
import { WelcomeScreen } from './WelcomeScreen';

const Stack = createNativeStackNavigator();

type Screens = Partial<RouteMappings<typeof AUTH_ROUTE, NativeStackNavigationOptions>>;

/** Signing in begins with the e-mail address, unless someone asked for the password. */
const NewLoginWithLegacyFallback = () =>
  useUnwrapParams<PasswordScreenParams>().legacyMode ? <Login /> : <NewLogin />;

const screens: Screens = {
  [AUTH_ROUTE.Login]: { getComponent: () => Login },
  [AUTH_ROUTE.OtpVerification]: { getComponent: () => OtpVerification },
  [AUTH_ROUTE.NewLoginUserIntent]: { getComponent: () => NewLoginUserIntent },
  [AUTH_ROUTE.NewLoginUserType]: { getComponent: () => NewLoginUserType },
  [AUTH_ROUTE.NewLoginNameCollection]: { getComponent: () => NewLoginNameCollection },
  [AUTH_ROUTE.ForgotPassword]: { getComponent: () => ForgotPassword },
  [AUTH_ROUTE.IdentityScreen]: { getComponent: () => WelcomeScreen },
  [AUTH_ROUTE.CreateAccount]: { getComponent: () => CreateAccount },
  [AUTH_ROUTE.SelectUserIntent]: { getComponent: () => SelectUserIntent },
  [AUTH_ROUTE.SelectAccountType]: { getComponent: () => SelectAccountType },
  [AUTH_ROUTE.AccountDetails]: { getComponent: () => AccountDetails },
  [AUTH_ROUTE.ActivateEmail]: { getComponent: () => ActivateEmail },
  [AUTH_ROUTE.ConfirmEmail]: { getComponent: () => ConfirmEmail },
  [AUTH_ROUTE.AccountCreationWarning]: {
    getComponent: () => AccountCreationWarningModal,
    // A sheet over the screen that it was opened from.
    options: { presentation: 'transparentModal', animation: 'none' },
  },
};

/** The flow that signs in and up by code changes two routes; nobody outside needs to know which one runs. */
const screensByCode: Screens = {
  ...screens,
  [AUTH_ROUTE.Login]: { getComponent: () => NewLoginWithLegacyFallback },
  [AUTH_ROUTE.CreateAccount]: { getComponent: () => NewLogin },
};

const isIntentAsked = marketplace.signupOptionalSteps.includes(SignupOptionalSteps.UserIntentSelection);

const isOffered = (route: string) =>
  route !== AUTH_ROUTE.NewLogin && (isIntentAsked || route !== AUTH_ROUTE.SelectUserIntent);

/** All ways to an account, and back to where they began. */
export const AuthStack = () => {
  const { isVariantEnabled, trackVariant } = useExperiment({
    name: Experiments.NewAuthFlow,
    variantName: 'newauthflow',
  });
  useEffect(() => trackVariant(), [trackVariant]);
  // Flags may arrive while somebody types: another form would open without it.
  const [routeMappings] = useState(isVariantEnabled ? screensByCode : screens);

  return (
    <SignupContextController>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {getScreens({
          routes: AUTH_ROUTE,
          routeMappings,
          Navigator: Stack,
          onFilterRoutes: isOffered,
        })}
      </Stack.Navigator>
    </SignupContextController>
  );
};
