import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ROOT_ROUTE } from '@/navigation/routes';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import {
  type AddBankDetailsRouteParams,
  type KycVerificationRouteParams,
  PAYMENTS_ROUTE,
} from '../paymentsRoutes';
import { getBankDetailsSource } from './getBankDetailsSource';
import { sendKycStartedAmplitudeEvent } from './kycEvents';
import { useFindParticipant } from './useFindParticipant';
import { useInitiateSellerOnboarding } from './useInitiateSellerOnboarding';

export const useKycVerificationScreenLogic = () => {
  const navigation = useNavigation();
  const { channelId, source } = useUnwrapParams<KycVerificationRouteParams>();
  const onboarding = useInitiateSellerOnboarding();
  const { isLooking, findParticipant } = useFindParticipant();
  const [known, setKnown] = useState<Awaited<ReturnType<typeof findParticipant>>>();
  const loading = isLooking || onboarding.loading;

  useOnFocus(async () => setKnown(await findParticipant()));

  const start = async () => {
    if (source) sendKycStartedAmplitudeEvent({ source });
    const participant = known === undefined ? await findParticipant() : known;
    if (participant) return onboarding.action?.();
    if (participant === undefined || !navigation.isFocused()) return;
    const params: AddBankDetailsRouteParams = {
      conversationId: channelId,
      pageEntryRoute: getBankDetailsSource(source),
    };
    navigation.navigate(ROOT_ROUTE.Payments, { screen: PAYMENTS_ROUTE.AddBankDetails, params });
  };

  return { loading, action: loading ? undefined : start };
};
