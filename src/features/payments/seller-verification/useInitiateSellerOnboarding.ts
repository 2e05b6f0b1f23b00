import { CommonActions, useNavigation } from '@react-navigation/native';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useIsInSight } from '@/navigation/useIsInSight';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { getTranslationKeyFromError } from '@/services/graphql/getTranslationKeyFromError';
import { openLink } from '@/services/links/openLink';
import { logger } from '@/services/logger/logger';
import type { BankDetails } from '../BankDetails';
import { useCreatePetPaymentSellerOnboardingMutation } from '../payments.generated';
import {
  type AddBankDetailsRouteParams,
  type KycVerificationRouteParams,
  PAYMENTS_ROUTE,
} from '../paymentsRoutes';
import { checkOnboardingUrl } from './checkOnboardingUrl';
import { getOnboardingRedirectPath } from './getOnboardingRedirectPath';

const hasBoth = (details?: BankDetails) => Boolean(details?.accountNumber && details.routingNumber);
const handledBelow = () => {};

/** Asks for the payment provider's own page, where sellers show who they are, and opens it. */
export const useInitiateSellerOnboarding = () => {
  const navigation = useNavigation();
  const isInSight = useIsInSight();
  const dismiss = useDismissModalScreen();
  const { channelId, conversationId } = useUnwrapParams<
    KycVerificationRouteParams & AddBankDetailsRouteParams
  >();
  const { errorNotification, graphqlErrorNotification } = useNotification();
  const [createOnboarding, { loading }] = useCreatePetPaymentSellerOnboardingMutation({
    onError: handledBelow,
  });

  const tellFailure = (failure: unknown) => {
    logger.recordError(failure, '[ZozAredidez]: useInitiateSellerOnboarding');
    if (!isInSight()) return;
    const isBankRefused = getTranslationKeyFromError(failure) === 'petPayment:instantPayoutNotAvailable';
    if (!isBankRefused) return graphqlErrorNotification(failure);
    navigation.dispatch(
      CommonActions.reset({ index: 0, routes: [{ name: PAYMENTS_ROUTE.BankDetailsError }] }),
    );
  };

  const start = async (bankAccountDetails?: BankDetails) => {
    const redirectPath = getOnboardingRedirectPath(channelId ?? conversationId);
    const { data, error } = await createOnboarding({
      variables: { redirectPath, ...(hasBoth(bankAccountDetails) && { bankAccountDetails }) },
    });
    const url = data?.createPetPaymentSellerOnboarding?.onboardingUrl;
    const failure = error ?? checkOnboardingUrl(url);
    if (failure) return tellFailure(failure);
    if (!isInSight()) return;
    const isOpened = await openLink(url, { errorName: 'PetPaymentSellerOnboardingError', hidePath: true });
    if (!isOpened) return errorNotification('common:unknownErrorMobile');
    if (isInSight()) dismiss();
  };

  return { loading, action: loading ? undefined : start };
};
