import { ServerError } from '@apollo/client/errors';
import { useNavigation } from '@react-navigation/native';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { ROOT_ROUTE } from '@/navigation/routes';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { amplitude } from '@/services/analytics/amplitude';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { isRefusal } from '@/services/graphql/serverErrors';
import { logger } from '@/services/logger/logger';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { marketplace as site } from '@/sites';
import { paymentSteps } from '../paymentSteps';
import { useConfirmPetPaymentTermsMutation } from '../payments.generated';
import type { PetPaymentRouteParams } from '../paymentsRoutes';
import { useBreedInsuranceEligibility } from './useBreedInsuranceEligibility';

type Options = { marketplace?: Pick<MarketplaceConfig, 'petPayments'> };

export const usePetPaymentTermsV2ScreenLogic = ({ marketplace = site }: Options = {}) => {
  const navigation = useNavigation();
  const { petPaymentId = '', isBalanceDue } = useUnwrapParams<PetPaymentRouteParams>();
  const { errorNotification, graphqlErrorNotification } = useNotification();
  const eligibility = useBreedInsuranceEligibility({
    petPaymentId,
    skip: !marketplace.petPayments.isBenefitsEnabled,
  });

  const tellFailure = (error: unknown) => {
    logger.recordError(error, 'usePetPaymentTermsV2ScreenLogic, confirmPetPaymentTerms');
    const isFromServer = isRefusal(error) || ServerError.is(error);
    if (isFromServer) graphqlErrorNotification(error);
    else errorNotification(getFailureKey(error, 'common:unknownErrorMobile'));
  };
  const [confirmTerms, { loading }] = useConfirmPetPaymentTermsMutation({ onError: tellFailure });

  const accept = async () => {
    amplitude.petPaymentTermsAccepted();
    const { error } = await confirmTerms({ variables: { petPaymentId } });
    // Somebody who has left meanwhile isn't called back.
    if (error || !navigation.isFocused()) return;
    navigation.navigate(ROOT_ROUTE.Payments, paymentSteps.pay({ petPaymentId, isBalanceDue }));
  };

  return { ...eligibility, isSubmittingConfirmation: loading, action: loading ? undefined : accept };
};
