import { NavigationContainerRefContext, StackActions, useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { ROOT_ROUTE } from '@/navigation/routes';
import {
  type ActivatePetInsuranceRouteParams,
  CONFIRM_COLLECTION_ROUTE,
  type ConfirmCollectionSuccessRouteParams,
} from '../paymentsRoutes';

const {
  NegotiationConfirmCollectionPetInsuranceModal: INSURANCE,
  NegotiationConfirmCollectionSuccessModal: SUCCESS,
} = CONFIRM_COLLECTION_ROUTE;

/** The ways on after a collection. Each takes the place of the screen, since nobody confirms twice. */
export const useInsuranceNavigation = () => {
  const navigation = useNavigation();
  const container = useContext(NavigationContainerRefContext);
  return {
    navigateToCollectionSuccess: (params?: ConfirmCollectionSuccessRouteParams) => {
      // Somebody who has left isn't called back.
      if (navigation.isFocused()) navigation.dispatch(StackActions.replace(SUCCESS, params));
    },
    navigateToActivateInsurance: (params: ActivatePetInsuranceRouteParams) => {
      if (navigation.isFocused()) return navigation.dispatch(StackActions.replace(INSURANCE, params));
      // It is offered once only, so also to somebody who has left meanwhile.
      container?.navigate(ROOT_ROUTE.ConfirmCollection, { screen: INSURANCE, params });
    },
  };
};
