import { IconDisc } from '@/features/payments/IconDisc';
import { NumberedText } from '@/features/payments/NumberedText';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { ModalFrame } from './modals/ModalFrame';
import { reservationRequestWithdrawnAmplitudeEvent } from './modals/reservationEvents';
import { useNegotiationWithdrawRequest } from './modals/useNegotiationWithdrawRequest';
import { useReservationWindow } from './modals/useReservationWindow';
import type { WithdrawRequestRouteParams } from './negotiationParams';

export const NegotiationWithdrawRequestModalScreen = () => {
  const { channelId, numberOfPets, petName, metadata = {} } = useUnwrapParams<WithdrawRequestRouteParams>();
  const { close, send } = useReservationWindow();
  const { translations, loading, disabledSubmit, handleClick } = useNegotiationWithdrawRequest({
    channelId,
    numberOfPets,
    notification: useNotification(),
    onSuccess: () => {
      reservationRequestWithdrawnAmplitudeEvent({ marketplace, metadata });
      close();
    },
  });
  return (
    <ModalFrame
      footer={
        <Button
          size="large"
          variant="danger"
          testID="chat-negotiation-withdraw-request-modal-button"
          disabled={disabledSubmit}
          loading={loading}
          onPress={() => send(handleClick)}
        >
          {t(translations.button)}
        </Button>
      }
    >
      <IconDisc icon="NotVerified" tone="warning" className="self-center" />
      <TextH2PalmBig role="heading" className="mt-350 mb-250 text-center">
        {t(translations.heading, { petName })}
      </TextH2PalmBig>
      <NumberedText isIntroduced text={t(translations.subheading, { petName })} />
    </ModalFrame>
  );
};
