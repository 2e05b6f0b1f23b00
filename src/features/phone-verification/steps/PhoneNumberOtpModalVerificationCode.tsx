import { View } from 'react-native';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { Button } from '@/mobile-ui-library/button/Button';
import { CodeField } from '@/mobile-ui-library/form/CodeField';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { t } from '@/translations/i18n';
import type { PhoneNumberOtpForm } from './PhoneNumberOtpState';

type Props = PhoneNumberOtpForm & {
  serverError?: string;
  isActive: boolean;
  onCancel: () => void;
  onResendCode: () => void;
  onChangePhoneNumber: () => void;
  onVerifyCode: () => void;
};

export const PhoneNumberOtpModalVerificationCode = ({
  serverError,
  isActive,
  getValues,
  errors,
  onCancel,
  onResendCode,
  onChangePhoneNumber,
  onVerifyCode,
  ...form
}: Props) => {
  const { countryCode, number } = getValues('phoneNumber') ?? {};
  return (
    <>
      <View className="gap-100">
        <TextH4Small role="heading" className="text-center">
          {t('otp:verificationCodeTitle')}
        </TextH4Small>
        <TextPStandard className="text-center text-content-secondary">
          {t('otp:verificationCodeDescription')} {countryCode} {number}
        </TextPStandard>
      </View>
      <CodeField
        {...form}
        name="verificationCode"
        keyboardType="number-pad"
        error={errors.verificationCode}
        serverError={serverError}
        autoFocus={isActive}
      />
      <Button size="large" className="w-full" onPress={onVerifyCode}>
        {t('otp:verificationCodeButton')}
      </Button>
      <View className="flex-row flex-wrap justify-center gap-x-400 gap-y-250">
        <BaseLink role="button" onPress={onResendCode}>
          {t('otp:verificationCodeResendCode')}
        </BaseLink>
        <BaseLink role="button" onPress={onChangePhoneNumber}>
          {t('otp:verificationCodeChangePhoneNumber')}
        </BaseLink>
        <BaseLink role="button" onPress={onCancel}>
          {t('common:cancel')}
        </BaseLink>
      </View>
    </>
  );
};
