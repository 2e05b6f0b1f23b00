/*
 * Decides what a conversation shows about paying by PIN: nothing, a note for the buyer who has
 * already paid, or a button to reserve. The facts come from useStreamChatChannelPayByPin; this
 * component only puts them in order, with the purchase checked before the button. An ineligible
 * seller doesn't hide the button but changes it for one that explains.
 */
import { View } from 'react-native';
import { usePaymentKnownToShop } from '@/features/payments/usePaymentKnownToShop';
import { Button, type ButtonProps } from '@/mobile-ui-library/button/Button';
import { getCurrencyIcon } from '@/mobile-ui-library/getCurrencyIcon';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { isReservationDisabled } from '@/shared-frontend/chat/isReservationDisabled';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { ReserveButtonContainer } from './ReserveButtonContainer';
import { PayByPinSellerNonEligibleButton } from './reserve/PayByPinSellerNonEligibleButton';
import { transformListingForPayByPin } from './strip/transformListingForPayByPin';
import { useStreamChatChannelPayByPin } from './strip/useStreamChatChannelPayByPin';
import type { PayByPinChannel } from './strip/whenPayByPinIsOffered';
import { useBuyerMyPetsRedirectToWeb } from './useBuyerMyPetsRedirectToWeb';

/**
 * Shared by both buttons, so the strip looks the same whether or not the seller is eligible. The
 * currency icon takes the place of the pin that ReserveButtonContainer would otherwise draw.
 */
const look: Pick<ButtonProps, 'variant' | 'className' | 'icon'> = {
  variant: 'payments',
  className: 'min-w-[170px]',
  icon: ({ color, size }) => (
    <BaseIcon name={getCurrencyIcon(marketplace.currency.code)} style={{ color, fontSize: size }} />
  ),
};

type Props = { channel: PayByPinChannel; currentUserId?: string };

/** The strip of a conversation about one pet: lets the buyer reserve it, or says that they have. */
export const StreamChatChannelHeaderPayByPin = ({ channel, currentUserId }: Props) => {
  const { isPayByPinEnabled, isSellerEligible, petId, listing, purchaseStatus } =
    useStreamChatChannelPayByPin({ channel, currentUserId });
  const openMyPets = useBuyerMyPetsRedirectToWeb();
  // A hook has to run on every drawing, so it stands above the early returns and gets undefined
  // unless the reader has bought the pet.
  usePaymentKnownToShop(purchaseStatus.isPurchasedByCurrentUser ? petId : undefined);

  // Past this line petId and listing are certain to exist, which the code below relies on. Someone
  // else's purchase hides the strip altogether.
  if (!isPayByPinEnabled || !petId || !listing || purchaseStatus.isPurchasedByOtherUser) return null;
  if (purchaseStatus.isPurchasedByCurrentUser) {
    return (
      <View className="flex-row items-center gap-200 px-300 py-200">
        <TextPCaption className="flex-1 text-content-secondary">
          {t('chat:payByPin.purchased.text')}
        </TextPCaption>
        <Button onPress={openMyPets}>{t('chat:payByPin.purchased.buttonText')}</Button>
      </View>
    );
  }
  // Applies to either button, so a frozen conversation blocks the explanation as well as the
  // reservation.
  const disabled = isReservationDisabled(channel);
  const reserveListing = transformListingForPayByPin(listing);
  return (
    <View className="flex-row justify-end px-300 py-200">
      {isSellerEligible ? (
        <ReserveButtonContainer
          {...look}
          disabled={disabled}
          sellerId={listing.userId}
          petId={petId}
          listing={reserveListing}
          chatConversationId={channel.id}
        />
      ) : (
        <PayByPinSellerNonEligibleButton {...look} disabled={disabled} listing={reserveListing} />
      )}
    </View>
  );
};
