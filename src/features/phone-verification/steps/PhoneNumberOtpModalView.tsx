import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { t } from '@/translations/i18n';
import type { PhoneNumberOtpValues } from '../PhoneNumberOtpValues';
import { PhoneNumberOtpModalPhoneNumber } from './PhoneNumberOtpModalPhoneNumber';
import { PhoneNumberOtpModalStep } from './PhoneNumberOtpModalStep';
import { PhoneNumberOtpModalStepBox } from './PhoneNumberOtpModalStepBox';
import { PhoneNumberOtpModalSuccess } from './PhoneNumberOtpModalSuccess';
import { PhoneNumberOtpModalVerificationCode } from './PhoneNumberOtpModalVerificationCode';
import type { PhoneNumberOtpState } from './PhoneNumberOtpState';

type Props = PhoneNumberOtpState & {
  visible: boolean;
  /** Gets the number once it is verified. */
  onClose: (phoneNumber?: PhoneNumberOtpValues['phoneNumber']) => void;
};

export const PhoneNumberOtpModalView = ({
  visible,
  onClose,
  step,
  loading,
  serverError,
  onChangePhoneNumber,
  onSendCode,
  onResendCode,
  onVerifyCode,
  ...form
}: Props) => {
  const isAt = (other: PhoneNumberOtpModalStep) => step === other;
  const close = () => {
    const phoneNumber = form.getValues('phoneNumber');
    if (isAt(PhoneNumberOtpModalStep.Success) && phoneNumber?.number) onClose(phoneNumber);
    else onClose();
  };
  return (
    <BaseModal
      visible={visible}
      title={t(isAt(PhoneNumberOtpModalStep.PhoneNumber) ? 'otp:changePhoneNumber' : 'otp:phoneVerification')}
      onRequestClose={close}
    >
      <View>
        <PhoneNumberOtpModalStepBox step="1" isActive={isAt(PhoneNumberOtpModalStep.PhoneNumber)}>
          <PhoneNumberOtpModalPhoneNumber {...form} onCancel={close} onSendCode={onSendCode} />
        </PhoneNumberOtpModalStepBox>
        <PhoneNumberOtpModalStepBox step="2" isActive={isAt(PhoneNumberOtpModalStep.VerificationCode)}>
          <PhoneNumberOtpModalVerificationCode
            {...form}
            isActive={isAt(PhoneNumberOtpModalStep.VerificationCode)}
            serverError={serverError}
            onCancel={close}
            onResendCode={onResendCode}
            onChangePhoneNumber={onChangePhoneNumber}
            onVerifyCode={onVerifyCode}
          />
        </PhoneNumberOtpModalStepBox>
        <PhoneNumberOtpModalStepBox step="3" isActive={isAt(PhoneNumberOtpModalStep.Success)}>
          <PhoneNumberOtpModalSuccess onSuccessClose={close} />
        </PhoneNumberOtpModalStepBox>
        {loading && <BusyVeil />}
      </View>
    </BaseModal>
  );
};
