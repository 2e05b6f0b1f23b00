import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ROOT_ROUTE } from '@/navigation/routes';
import {
  AuthStack,
  BuyerApplicationWizardStack,
  BuyerVasStack,
  ConfirmCollectionStack,
  FiltersStack,
  MenuStack,
  PayByPinStack,
  PaymentsStack,
  StepsScreen,
  WelcomeScreen,
} from './lazyScreens';
import { ModalOfPerson } from './ModalOfPerson';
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
      <Stack.Group
        key={name}
        screenOptions={{ presentation: 'modal', gestureEnabled: canSwipeAway }}
        screenLayout={({ children }) => <ModalOfPerson>{children}</ModalOfPerson>}
      >
        <Stack.Screen name={name} getComponent={getComponent} />
      </Stack.Group>
    ))}
  </Stack.Navigator>
);
