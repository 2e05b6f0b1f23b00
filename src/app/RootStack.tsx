import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AuthStack } from '@/features/auth/AuthStack';
import { WelcomeScreen } from '@/features/auth/WelcomeScreen';
import { BuyerApplicationWizardStack } from '@/features/buyer-application/BuyerApplicationWizardStack';
import { BuyerVasStack } from '@/features/buyer-vas/BuyerVasStack';
import { FiltersStack } from '@/features/filters/FiltersStack';
import { MenuStack } from '@/features/menu/MenuStack';
import { StepsScreen } from '@/features/onboarding/StepsScreen';
import { PayByPinStack } from '@/features/pay-by-pin/PayByPinStack';
import { ConfirmCollectionStack } from '@/features/payments/ConfirmCollectionStack';
import { PaymentsStack } from '@/features/payments/PaymentsStack';
import { ROOT_ROUTE } from '@/navigation/routes';
import { Tabs } from './Tabs';

const Stack = createNativeStackNavigator();

const modals = [
  { name: ROOT_ROUTE.Payments, getComponent: () => PaymentsStack, canSwipeAway: false },
  { name: ROOT_ROUTE.ConfirmCollection, getComponent: () => ConfirmCollectionStack, canSwipeAway: false },
  { name: ROOT_ROUTE.BuyerVas, getComponent: () => BuyerVasStack, canSwipeAway: true },
  { name: ROOT_ROUTE.PayByPin, getComponent: () => PayByPinStack, canSwipeAway: false },
  {
    name: ROOT_ROUTE.BuyerApplicationWizard,
    getComponent: () => BuyerApplicationWizardStack,
    canSwipeAway: true,
  },
];

/** Opens on its first screen: the onboarding until a person has been through it, then the tabs. */
export const RootStack = ({ showOnBoarding }: { showOnBoarding: boolean }) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    {showOnBoarding && <Stack.Screen name={ROOT_ROUTE.OnBoarding} getComponent={() => StepsScreen} />}
    <Stack.Screen name={ROOT_ROUTE.MainApp} getComponent={() => Tabs} />
    <Stack.Screen name={ROOT_ROUTE.Filters} getComponent={() => FiltersStack} />
    <Stack.Screen name={ROOT_ROUTE.Menu} getComponent={() => MenuStack} />
    <Stack.Screen name={ROOT_ROUTE.Auth} getComponent={() => AuthStack} />
    <Stack.Screen name={ROOT_ROUTE.WelcomeScreen} getComponent={() => WelcomeScreen} />
    {modals.map(({ name, getComponent, canSwipeAway }) => (
      <Stack.Group key={name} screenOptions={{ presentation: 'modal', gestureEnabled: canSwipeAway }}>
        <Stack.Screen name={name} getComponent={getComponent} />
      </Stack.Group>
    ))}
  </Stack.Navigator>
);
