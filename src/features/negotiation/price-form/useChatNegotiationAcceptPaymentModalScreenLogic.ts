/*
 * Connects the price confirmation form to its modal route. The route params are split: `metadata`
 * feeds the analytics event and the breed key, `member` goes to the view, and the rest drives
 * `useNegotiationAcceptRequest`. Submitting passes through the reservation window's `send`. After
 * a success the event is reported, then `goOn` either closes the window or leads to the seller's
 * verification.
 */
import { useNavigation } from '@react-navigation/native';
import {
  KycStartedSource,
  type KycVerificationRouteParams,
  PAYMENTS_ROUTE,
} from '@/features/payments/paymentsRoutes';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { ROOT_ROUTE } from '@/navigation/routes';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { marketplace } from '@/sites';
import { getLanguage } from '@/translations/i18n';
import { useReservationWindow } from '../modals/useReservationWindow';
import { getNegotiationPaymentType } from '../model/getNegotiationPaymentType';
import type { AcceptPaymentRouteParams } from '../negotiationParams';
import { petPaymentPriceConfirmedAmplitudeEvent } from './acceptEvents';
import { useNegotiationAcceptRequest } from './useNegotiationAcceptRequest';

export const useChatNegotiationAcceptPaymentModalScreenLogic = () => {
  const navigation = useNavigation();
  const { metadata = {}, member = '', ...params } = useUnwrapParams<AcceptPaymentRouteParams>();
  const { channelId, isSellerKycConfirmed, pets = [] } = params;
  const isMultiPetEnabled = useFeatureFlag(FeatureFlags.ChatMultiPetNegotiation);
  const isPayByPinEnabled = useFeatureFlag(FeatureFlags.PayByPinInNegotiationsEnabled);
  // The flag alone isn't enough. With a single pet the form keeps to the overall price and
  // deposit, even when the flag is on.
  const isMultiPetNegotiation = isMultiPetEnabled && pets.length > 1;

  const { close, send } = useReservationWindow();
  const goOn = () => {
    if (isSellerKycConfirmed) return close();
    // Somebody who has left meanwhile isn't taken anywhere.
    if (!navigation.isFocused()) return;
    const kycParams: KycVerificationRouteParams = { channelId, source: KycStartedSource.PaymentAcceptance };
    navigation.navigate(ROOT_ROUTE.Payments, { screen: PAYMENTS_ROUTE.KycVerification, params: kycParams });
  };

  const form = useNegotiationAcceptRequest({
    ...params,
    isMultiPetNegotiation,
    language: getLanguage(),
    marketplace,
    notification: useNotification(),
    paymentType: getNegotiationPaymentType({ isPayByPinEnabled }),
    // `confirmed` holds `confirmedPrice` and `confirmedDeposit`. The event is reported outside the
    // focus check in `goOn`, so it also counts for a seller who has left the screen.
    onSuccess: (confirmed) => {
      petPaymentPriceConfirmedAmplitudeEvent({ metadata, marketplace, ...confirmed });
      goOn();
    },
  });

  return {
    ...form,
    // Must stay below the spread of `form`, or the form's own `handleSubmit` would replace it and
    // submitting would bypass `send`.
    handleSubmit: () => send(form.handleSubmit),
    member,
    pets,
    isMultiPetNegotiation,
    breedKey: metadata.listing?.breed && makeAttributeOptionKey(metadata.listing.breed),
    goBack: () => navigation.goBack(),
  };
};
