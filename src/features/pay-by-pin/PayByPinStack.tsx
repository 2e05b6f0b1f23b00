/*
 * Registers the screens of paying by PIN in a native stack of their own, all under the same title
 * header. The table of routes is the single place to add one.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { TitleHeader } from '@/navigation/TitleHeader';
import { PayByPinCheckoutScreen } from './checkout/PayByPinCheckoutScreen';
import { PayByPinContactDetailsScreen } from './contact-details/PayByPinContactDetailsScreen';
import { PayByPinLocationSearchScreen } from './contact-details/PayByPinLocationSearchScreen';
import { PAY_BY_PIN_ROUTE } from './payByPinRoutes';
import { ReservePetModalScreen } from './pin/ReservePetModalScreen';
import { PayByPinCheckoutSuccessScreen } from './success/PayByPinCheckoutSuccessScreen';

const Stack = createNativeStackNavigator();

/**
 * The order matters: the entries are registered as they stand here, and the navigator begins with
 * the first one when no other is asked for. ReservePetModal should therefore stay on top.
 */
const screens = {
  [PAY_BY_PIN_ROUTE.ReservePetModal]: ReservePetModalScreen,
  [PAY_BY_PIN_ROUTE.PayByPinContactDetails]: PayByPinContactDetailsScreen,
  [PAY_BY_PIN_ROUTE.PayByPinLocationSearch]: PayByPinLocationSearchScreen,
  [PAY_BY_PIN_ROUTE.PayByPinCheckout]: PayByPinCheckoutScreen,
  [PAY_BY_PIN_ROUTE.PayByPinCheckoutSuccess]: PayByPinCheckoutSuccessScreen,
};

/** From a seller's PIN to the paid pet. */
export const PayByPinStack = () => (
  <Stack.Navigator screenOptions={{ header: (props) => <TitleHeader {...props} /> }}>
    {Object.entries(screens).map(([name, Screen]) => (
      <Stack.Screen key={name} name={name} getComponent={() => Screen} />
    ))}
  </Stack.Navigator>
);
