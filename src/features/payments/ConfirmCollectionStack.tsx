import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { TitleHeader } from '@/navigation/TitleHeader';
import { NegotiationConfirmCollectionModal } from './collection/NegotiationConfirmCollectionModal';
import { NegotiationConfirmCollectionSuccessModal } from './collection/NegotiationConfirmCollectionSuccessModal';
import { ActivatePetInsuranceScreen } from './insurance/ActivatePetInsuranceScreen';
import { CONFIRM_COLLECTION_ROUTE } from './paymentsRoutes';

const Stack = createNativeStackNavigator();

const screens: RouteMappings<typeof CONFIRM_COLLECTION_ROUTE> = {
  [CONFIRM_COLLECTION_ROUTE.NegotiationConfirmCollectionModal]: {
    getComponent: () => NegotiationConfirmCollectionModal,
  },
  [CONFIRM_COLLECTION_ROUTE.NegotiationConfirmCollectionPetInsuranceModal]: {
    getComponent: () => ActivatePetInsuranceScreen,
  },
  [CONFIRM_COLLECTION_ROUTE.NegotiationConfirmCollectionSuccessModal]: {
    getComponent: () => NegotiationConfirmCollectionSuccessModal,
  },
};

export const ConfirmCollectionStack = () => (
  <Stack.Navigator screenOptions={{ header: (props) => <TitleHeader {...props} isBare /> }}>
    {getScreens({ routes: CONFIRM_COLLECTION_ROUTE, routeMappings: screens, Navigator: Stack })}
  </Stack.Navigator>
);
