import { StackActions, useNavigation } from '@react-navigation/native';
import {
  type ActivatePetInsuranceRouteParams,
  CONFIRM_COLLECTION_ROUTE,
  type ConfirmCollectionSuccessRouteParams,
} from '../paymentsRoutes';

/** The ways on after a collection. Each takes the place of the screen, since nobody confirms twice. */
export const useInsuranceNavigation = () => {
  const navigation = useNavigation();
  const replace = (name: string, params?: object) => {
    // Somebody who has left isn't called back.
    if (navigation.isFocused()) navigation.dispatch(StackActions.replace(name, params));
  };
  return {
    navigateToCollectionSuccess: (params?: ConfirmCollectionSuccessRouteParams) =>
      replace(CONFIRM_COLLECTION_ROUTE.NegotiationConfirmCollectionSuccessModal, params),
    navigateToActivateInsurance: (params: ActivatePetInsuranceRouteParams) =>
      replace(CONFIRM_COLLECTION_ROUTE.NegotiationConfirmCollectionPetInsuranceModal, params),
  };
};
