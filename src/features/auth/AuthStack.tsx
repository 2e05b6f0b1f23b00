import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EmptyPlace } from '@/navigation/EmptyPlace';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { AUTH_ROUTE } from '@/navigation/routes';
import { WelcomeScreen } from './WelcomeScreen';

const Stack = createNativeStackNavigator();

const screens: RouteMappings<typeof AUTH_ROUTE> = {
  [AUTH_ROUTE.Login]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.NewLogin]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.OtpVerification]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.NewLoginUserIntent]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.NewLoginUserType]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.NewLoginNameCollection]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.ForgotPassword]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.IdentityScreen]: { getComponent: () => WelcomeScreen, options: { headerShown: false } },
  [AUTH_ROUTE.CreateAccount]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.SelectUserIntent]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.SelectAccountType]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.AccountDetails]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.ActivateEmail]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.ConfirmEmail]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.AccountCreationWarning]: { getComponent: () => EmptyPlace },
};

export const AuthStack = () => (
  <Stack.Navigator screenOptions={generalHeaderOptions()}>
    {getScreens({ routes: AUTH_ROUTE, routeMappings: screens, Navigator: Stack })}
  </Stack.Navigator>
);
