import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { EmptyPlace } from '@/navigation/EmptyPlace';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { AUTH_ROUTE } from '@/navigation/routes';
import { Login } from './password/Login';
import { WelcomeScreen } from './WelcomeScreen';

const Stack = createNativeStackNavigator();

const screens: Partial<RouteMappings<typeof AUTH_ROUTE>> = {
  [AUTH_ROUTE.Login]: { getComponent: () => Login },
  [AUTH_ROUTE.OtpVerification]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.NewLoginUserIntent]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.NewLoginUserType]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.NewLoginNameCollection]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.ForgotPassword]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.IdentityScreen]: { getComponent: () => WelcomeScreen },
  [AUTH_ROUTE.CreateAccount]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.SelectUserIntent]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.SelectAccountType]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.AccountDetails]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.ActivateEmail]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.ConfirmEmail]: { getComponent: () => EmptyPlace },
  [AUTH_ROUTE.AccountCreationWarning]: { getComponent: () => EmptyPlace },
};

export const AuthStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {getScreens({
      routes: AUTH_ROUTE,
      routeMappings: screens,
      Navigator: Stack,
      onFilterRoutes: (route) => route !== AUTH_ROUTE.NewLogin,
    })}
  </Stack.Navigator>
);
