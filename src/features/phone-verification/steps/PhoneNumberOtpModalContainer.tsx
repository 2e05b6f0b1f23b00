import { type ReactNode, useEffect, useState } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { VerifyOtpCodeSchema } from '@/shared-common/validation/phoneNumberSchemas';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import type { PhoneNumberOtpValues } from '../PhoneNumberOtpValues';
import { addPhoneProof } from '../phoneProofs';
import { PhoneNumberOtpModalStep } from './PhoneNumberOtpModalStep';
import type { PhoneNumberOtpState } from './PhoneNumberOtpState';
import { usePhoneCodeMutations } from './usePhoneCodeMutations';

type Props = {
  notification: Pick<ReturnType<typeof useNotification>, 'graphqlErrorNotification' | 'successNotification'>;
  /** Hears of a verified number at once, while the window still shows its last step. */
  onSuccess?: (values: PhoneNumberOtpValues) => void;
  marketplace: Pick<MarketplaceConfig, 'phoneNumberCountryCodes'>;
  children: (state: PhoneNumberOtpState) => ReactNode;
};

const resolver = validationResolverFactory<PhoneNumberOtpValues>(VerifyOtpCodeSchema);

/** One form for number and code, and the way from step to step. */
export const PhoneNumberOtpModalContainer = ({ notification, onSuccess, marketplace, children }: Props) => {
  const { graphqlErrorNotification, successNotification } = notification;
  const [step, setStep] = useState(PhoneNumberOtpModalStep.PhoneNumber);
  const form = useForm<PhoneNumberOtpValues>({ resolver, mode: 'onBlur', shouldFocusError: false });
  const { getValues, setValue } = form;
  const { sendCode, verifyCode, serverError, loading } = usePhoneCodeMutations({
    form,
    graphqlErrorNotification,
  });

  const firstCountryCode = marketplace.phoneNumberCountryCodes[0]?.code ?? '';
  useEffect(() => {
    if (!getValues('phoneNumber.countryCode')) setValue('phoneNumber.countryCode', firstCountryCode);
  }, [step, firstCountryCode, getValues, setValue]);

  const requestCode = async () => {
    const isSent = await sendCode();
    // Digits of the last code would only be in the way of the new one's.
    if (isSent) form.resetField('verificationCode', { defaultValue: '' });
    return isSent;
  };

  return children({
    ...form,
    errors: form.formState.errors,
    step,
    serverError,
    loading,
    onChangePhoneNumber: () => setStep(PhoneNumberOtpModalStep.PhoneNumber),
    onSendCode: async () => {
      if (await requestCode()) setStep(PhoneNumberOtpModalStep.VerificationCode);
    },
    onResendCode: async () => {
      if (await requestCode()) successNotification('login:2faModal.verificationCodeResendCodeSuccess');
    },
    onVerifyCode: async () => {
      if (!(await verifyCode())) return;
      addPhoneProof();
      setStep(PhoneNumberOtpModalStep.Success);
      onSuccess?.(getValues());
    },
  });
};
