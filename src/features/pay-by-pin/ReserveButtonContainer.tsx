import { Button, type ButtonProps } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { t } from '@/translations/i18n';

type Props = ButtonProps & {
  sellerId?: string;
  petId: string;
  listing?: object;
  chatConversationId?: string;
};

/** Waits for the reservation by PIN to be built. */
export const ReserveButtonContainer = ({
  sellerId: _sellerId,
  petId: _petId,
  listing: _listing,
  chatConversationId: _chatConversationId,
  ...props
}: Props) => (
  <Button
    {...props}
    disabled
    icon={({ color, size }) => <BaseIcon name="Pin" style={{ color, fontSize: size }} />}
  >
    {t('payByPin:reserve')}
  </Button>
);
