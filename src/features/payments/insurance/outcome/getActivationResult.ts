import { getTranslationKeyFromError } from '@/services/graphql/getTranslationKeyFromError';
import type { PetPaymentActivatePetInsuranceMutation } from '../../payments.generated';
import type { ConfirmCollectionSuccessRouteParams } from '../../paymentsRoutes';

type Activation = PetPaymentActivatePetInsuranceMutation['petPaymentActivatePetInsurance'];

export const resolvePolicyNumbersFromActivateResult = (result: Activation): string[] => {
  const own = result?.pets?.flatMap((pet) => (pet.activated && pet.petInsurance?.policyNumber) || []);
  if (own?.length) return own;
  return result?.petInsurance?.policyNumber ? [result.petInsurance.policyNumber] : [];
};

/** What the last screen is told of an activation. */
export const getActivationResult = (result: Activation): ConfirmCollectionSuccessRouteParams => {
  const insurance = result?.petInsurance;
  if (!result?.activated || !insurance) return { error: true, warning: result?.warning ?? undefined };
  return {
    error: false,
    policyNumber: insurance.policyNumber ?? undefined,
    policyNumbers: resolvePolicyNumbersFromActivateResult(result),
    coverStartDate: insurance.coverStartDate ?? undefined,
    coverEndDate: insurance.coverEndDate ?? undefined,
    provider: insurance.provider ?? undefined,
  };
};

/** A first activation whose answer was lost is why the server refuses a second one: it names the reason. */
export const getRefusalResult = (failure: unknown): ConfirmCollectionSuccessRouteParams => ({
  error: true,
  warning: getTranslationKeyFromError(failure)?.split(':').pop(),
});
