import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { BuyerApplicationWizardScreen } from './BuyerApplicationWizardScreen';
import { PetPaymentsEducationalModal } from './education/PetPaymentsEducationalModal';
import { BUYER_APPLICATION_WIZARD_ROUTE } from './wizardRoutes';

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
