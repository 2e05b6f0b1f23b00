/*
 * Mounts the paywall as the one screen of its own native stack and draws the header with
 * TitleHeader in its bare form, passing on the props the navigator supplies.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { TitleHeader } from '@/navigation/TitleHeader';
import { BUYER_VAS_ROUTE } from './buyerVasRoutes';
import { PremiumFeatureScreen } from './paywall/PremiumFeatureScreen';

const Stack = createNativeStackNavigator();

export const BuyerVasStack = () => (
  <Stack.Navigator screenOptions={{ header: (props) => <TitleHeader {...props} isBare /> }}>
    <Stack.Screen name={BUYER_VAS_ROUTE.PremiumFeature} getComponent={() => PremiumFeatureScreen} />
  </Stack.Navigator>
);
