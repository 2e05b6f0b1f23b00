import { IconDisc } from '@/features/payments/IconDisc';
import { NumberedText } from '@/features/payments/NumberedText';
import { Button } from '@/mobile-ui-library/button/Button';
import { getCurrencyIcon } from '@/mobile-ui-library/getCurrencyIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { externalLinks, marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { CurrencyButtonIcon } from './buttons/CurrencyButtonIcon';
import { GuaranteeTermsLink } from './modals/GuaranteeTermsLink';
import { ModalFrame } from './modals/ModalFrame';
import { reservationRequestSentAmplitudeEvent } from './modals/reservationEvents';
import { useNegotiationBuyerRequest } from './modals/useNegotiationBuyerRequest';
import { useReservationWindow } from './modals/useReservationWindow';
import { getNegotiationPaymentType } from './model/getNegotiationPaymentType';
import type { BuyerRequestRouteParams } from './negotiationParams';

export const NegotiationBuyerRequestModalScreen = () => {
  const { channelId, numberOfPets, metadata = {} } = useUnwrapParams<BuyerRequestRouteParams>();
  const { close, send } = useReservationWindow();
  const isPayByPinEnabled = useFeatureFlag(FeatureFlags.PayByPinInNegotiationsEnabled);
  const { translations, loading, disabledSubmit, handleClick } = useNegotiationBuyerRequest({
    channelId,
    numberOfPets,
    notification: useNotification(),
    paymentType: getNegotiationPaymentType({ isPayByPinEnabled }),
    onSuccess: () => {
      reservationRequestSentAmplitudeEvent({ marketplace, metadata });
      close();
    },
  });

  return (
    <ModalFrame
      testID="chat-negotiation-request-payment-modal"
      footer={
        <Button
          size="large"
          variant="payments"
          testID="chat-negotiation-request-payment-modal-button"
          icon={(props) => <CurrencyButtonIcon {...props} />}
          disabled={disabledSubmit}
          loading={loading}
          onPress={() => send(handleClick)}
        >
          {t(translations.button)}
        </Button>
      }
    >
      <IconDisc icon={getCurrencyIcon(marketplace.currency.code)} className="self-center" />
      <TextH2PalmBig role="heading" className="mt-350 mb-250 text-center">
        {t(translations.heading, { siteName: marketplace.name })}
      </TextH2PalmBig>
      <NumberedText
        isIntroduced
        text={t(translations.subheading, { numberOfPets })}
        components={{
          b: TextH6SemiBold,
          guaranteeTermsLink: <GuaranteeTermsLink link={externalLinks.guaranteeTerms} />,
        }}
      />
    </ModalFrame>
  );
};
