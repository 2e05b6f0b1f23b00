import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { BuyerApplicationWizardScreen } from './BuyerApplicationWizardScreen';
import { BUYER_APPLICATION_WIZARD_ROUTE } from './buyerApplicationWizardRoutes';
import { PetPaymentsEducationalModal } from './education/PetPaymentsEducationalModal';

const Stack = createNativeStackNavigator();

export const BuyerApplicationWizardStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      name={BUYER_APPLICATION_WIZARD_ROUTE.BuyerApplicationWizardScreen}
      getComponent={() => BuyerApplicationWizardScreen}
    />
    <Stack.Group screenOptions={{ presentation: 'pageSheet', gestureEnabled: true }}>
      <Stack.Screen
        name={BUYER_APPLICATION_WIZARD_ROUTE.PetPaymentsEducationalModalScreen}
        getComponent={() => PetPaymentsEducationalModal}
      />
    </Stack.Group>
  </Stack.Navigator>
);
