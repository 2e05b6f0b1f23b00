import { useNavigation } from '@react-navigation/native';
import { IconDisc } from '@/features/payments/IconDisc';
import { NumberedText } from '@/features/payments/NumberedText';
import {
  KycStartedSource,
  type KycVerificationRouteParams,
  PAYMENTS_ROUTE,
} from '@/features/payments/paymentsRoutes';
import { Button } from '@/mobile-ui-library/button/Button';
import { CurrencyIcon } from '@/mobile-ui-library/CurrencyIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { ROOT_ROUTE } from '@/navigation/routes';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { externalLinks } from '@/sites';
import { t } from '@/translations/i18n';
import { MessageLink } from './messages/MessageLink';
import { ModalFrame } from './modals/ModalFrame';
import { useNegotiationVerifyIdentity } from './modals/useNegotiationVerifyIdentity';
import { useReservationWindow } from './modals/useReservationWindow';
import type { InviteToReserveNonKycRouteParams } from './negotiationParams';

/** A seller who can't take payments yet reads what they bring, and how to begin. */
export const ChatNegotiationInviteToReserveNonKycModalScreen = () => {
  const navigation = useNavigation();
  const { channelId } = useUnwrapParams<InviteToReserveNonKycRouteParams>();
  useReservationWindow();
  const { translations } = useNegotiationVerifyIdentity();
  const params: KycVerificationRouteParams = { channelId, source: KycStartedSource.InviteToReserve };
  return (
    <ModalFrame
      footer={
        <Button
          size="large"
          variant="payments"
          onPress={() =>
            navigation.navigate(ROOT_ROUTE.Payments, { screen: PAYMENTS_ROUTE.KycVerification, params })
          }
        >
          {t(translations.button)}
        </Button>
      }
    >
      <IconDisc icon={(style) => <CurrencyIcon style={style} />} className="self-center" />
      <TextH2PalmBig role="heading" className="mt-350 mb-250 text-center">
        {t(translations.heading)}
      </TextH2PalmBig>
      <NumberedText
        isIntroduced
        text={t(translations.subheading)}
        components={{ paymentTerms: <MessageLink link={externalLinks.guaranteeTerms} /> }}
      />
    </ModalFrame>
  );
};
