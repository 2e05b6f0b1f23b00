import { useEffect } from 'react';
import { marketplace } from '@/sites';
import type { BankDetails } from '../BankDetails';
import { useGetPetPaymentParticipantQuery } from '../payments.generated';
import type { BankDetailsOstrellSource } from '../paymentsRoutes';
import { useInitiateSellerOnboarding } from '../seller-verification/useInitiateSellerOnboarding';
import {
  sendBankDetailsSeenAmplitudeEvent,
  sendBankDetailsSubmittedAmplitudeEvent,
  UserBankDetailsSetup,
} from './bankDetailsEvents';

type Options = { pageEntryRoute: BankDetailsOstrellSource };

export const useAddBankDetailsScreenLogic = ({ pageEntryRoute: source }: Options) => {
  const { data, loading: isLooking } = useGetPetPaymentParticipantQuery({ fetchPolicy: 'network-only' });
  const onboarding = useInitiateSellerOnboarding();
  const setupStatus = data?.getPetPaymentParticipant
    ? UserBankDetailsSetup.Returning
    : UserBankDetailsSetup.FirstTimeSetup;

  useEffect(() => {
    if (!isLooking) sendBankDetailsSeenAmplitudeEvent({ source, setupStatus });
  }, [isLooking, source, setupStatus]);

  return {
    loading: onboarding.loading,
    action: async (details: BankDetails) => {
      sendBankDetailsSubmittedAmplitudeEvent({ source, setupStatus });
      await onboarding.action?.(details);
    },
    shouldShowWarning: !marketplace.petPayments.allowOnboardingNonInstantEligibleSellers,
  };
};
