import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { t } from '@/translations/i18n';

type Props = {
  mode: 'showPhoneNumber' | 'call';
  onPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  isPrimary?: boolean;
  showPhoneNumber?: boolean;
  className?: string;
};

export const PhoneNumberButton = ({ mode, isPrimary = true, showPhoneNumber = true, ...props }: Props) =>
  showPhoneNumber ? (
    <Button
      {...props}
      size="large"
      variant={isPrimary ? 'primary' : 'tertiary'}
      icon={({ color, size }) => <BaseIcon name="Phone" style={{ color, fontSize: size }} />}
    >
      {t(mode === 'showPhoneNumber' ? 'phoneNumber:showPhoneNumber' : 'phoneNumber:call')}
    </Button>
  ) : null;
