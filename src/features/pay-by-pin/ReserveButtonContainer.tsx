/*
 * Draws the button that starts a reservation by PIN. A press first reports the click to analytics
 * and then opens the modal in the PIN stack, handing on the pet, the seller, the listing and the
 * conversation.
 */
import { useNavigation } from '@react-navigation/native';
import { Button, type ButtonProps } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { ROOT_ROUTE } from '@/navigation/routes';
import { amplitude } from '@/services/analytics/amplitude';
import { t } from '@/translations/i18n';
import { getAdvertPropsForTracking, getPetPaymentSource } from './payByPinEvents';
import { PAY_BY_PIN_ROUTE, type ReserveListing, type ReservePetParams } from './payByPinRoutes';

type EventOptions = { listing?: ReserveListing; petPaymentSource: ReturnType<typeof getPetPaymentSource> };

export const sendPayByPinReserveClickedAmplitudeEvent = ({ listing, petPaymentSource }: EventOptions) =>
  amplitude.payByPinReserveClicked({
    ...getAdvertPropsForTracking(listing),
    'Pet Payment Source': petPaymentSource,
  });

/**
 * The press and the label belong to this component, so callers can't pass them; everything else
 * about the button's look is theirs.
 */
type Props = ReservePetParams & Omit<ButtonProps, 'onPress' | 'children'>;

/** Leads to paying for a pet with the seller's PIN. */
export const ReserveButtonContainer = ({
  sellerId,
  petId,
  listing,
  chatConversationId,
  ...buttonProps
}: Props) => {
  const navigation = useNavigation();
  const reserve = () => {
    const petPaymentSource = getPetPaymentSource(chatConversationId);
    sendPayByPinReserveClickedAmplitudeEvent({ listing, petPaymentSource });
    const params: ReservePetParams = { sellerId, petId, listing, chatConversationId };
    // The modal lives in a nested stack, so the root route is named first, and the screen with its
    // params goes inside.
    navigation.navigate(ROOT_ROUTE.PayByPin, { screen: PAY_BY_PIN_ROUTE.ReservePetModal, params });
  };
  // The pin is only the default icon. The caller's props follow it and can replace it, whereas
  // onPress comes last and can't be replaced.
  return (
    <Button
      icon={({ color, size }) => <BaseIcon name="Pin" style={{ color, fontSize: size }} />}
      {...buttonProps}
      onPress={reserve}
    >
      {t('payByPin:reserve')}
    </Button>
  );
};
