import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { Button } from '@/mobile-ui-library/button/Button';
import { PhoneNumberField } from '@/mobile-ui-library/form/PhoneNumberField';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import type { PhoneNumberOtpForm } from './PhoneNumberOtpState';

type Props = Omit<PhoneNumberOtpForm, 'getValues'> & { onCancel: () => void; onSendCode: () => void };

export const PhoneNumberOtpModalPhoneNumber = ({ onCancel, onSendCode, ...form }: Props) => (
  <>
    <TextPStandard className="text-center text-content-secondary">
      {t('otp:phoneNumberDescription')}
    </TextPStandard>
    <PhoneNumberField {...form} />
    <Button size="large" className="w-full" onPress={onSendCode}>
      {t('otp:phoneNumberButton')}
    </Button>
    <BaseLink role="button" onPress={onCancel}>
      {t('common:cancel')}
    </BaseLink>
  </>
);
