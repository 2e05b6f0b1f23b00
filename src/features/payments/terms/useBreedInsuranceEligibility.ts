import { useEffect } from 'react';
import { logger } from '@/services/logger/logger';
import { useIsBreedEligibleForInsuranceQuery } from '../payments.generated';

type Options = { petPaymentId?: string; skip: boolean };

export const useBreedInsuranceEligibility = ({ petPaymentId, skip }: Options) => {
  const { data, loading, error } = useIsBreedEligibleForInsuranceQuery({
    variables: { input: { petPaymentId } },
    skip,
    fetchPolicy: 'network-only',
  });
  useEffect(() => {
    if (!error) return;
    logger.recordError(error, 'usePetPaymentTermsV2ScreenLogic, useIsBreedEligibleForInsuranceQuery');
  }, [error]);
  return {
    isBreedEligibleForInsurance: !error && data?.isBreedEligibleForInsurance?.isEligible === true,
    isFetchingInsuranceEligibility: loading,
  };
};
