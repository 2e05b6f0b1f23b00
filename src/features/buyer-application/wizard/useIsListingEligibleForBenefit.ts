import { useEffect } from 'react';
import { useIsBreedEligibleForInsuranceQuery } from '@/features/payments/payments.generated';
import { logger } from '@/services/logger/logger';
import { marketplace } from '@/sites';

/** Whether the site gives an insurance with this pet. Not while that is being asked. */
export const useIsListingEligibleForBenefit = ({ listingId }: { listingId: string }) => {
  const { data, error } = useIsBreedEligibleForInsuranceQuery({
    variables: { input: { listingId } },
    skip: !marketplace.petPayments.isBenefitsEnabled || !listingId,
    fetchPolicy: 'network-only',
  });
  useEffect(() => {
    if (error) {
      logger.recordError(error, 'useIsListingEligibleForBenefit, useIsBreedEligibleForInsuranceQuery');
    }
  }, [error]);
  const { isEligible, warning } = data?.isBreedEligibleForInsurance ?? {};
  return isEligible === true && !warning && !error;
};
