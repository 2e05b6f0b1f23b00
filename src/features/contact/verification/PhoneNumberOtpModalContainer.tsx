import { type ReactNode, useEffect, useState } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { getGraphQLErrors } from '@/services/graphql/errors';
import { getTranslationKey, UNKNOWN_ERROR_KEY } from '@/services/graphql/getTranslationKey';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { VerifyOtpCodeSchema } from '@/shared-common/validation/otpSchemas';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { useSendOtpCodeMutation, useVerifyOtpCodeMutation } from '../contact.generated';
import { getValidPhoneNumber } from './getValidPhoneNumber';
import { PhoneNumberOtpModalStep } from './PhoneNumberOtpModalStep';

export type PhoneNumberOtpValues = {
  phoneNumber: { countryCode: string; number: string };
  verificationCode: string;
};

export type PhoneNumberOtpForm = Pick<
  ReturnType<typeof useForm<PhoneNumberOtpValues>>,
  'getValues' | 'register' | 'unregister' | 'watch' | 'setValue'
> & {
  errors: ReturnType<typeof useForm<PhoneNumberOtpValues>>['formState']['errors'];
};

export type PhoneNumberOtpState = PhoneNumberOtpForm & {
  step: PhoneNumberOtpModalStep;
  loading: boolean;
  /** A key of the string table. */
  serverError?: string;
  onChangePhoneNumber: () => void;
  onSendCode: () => Promise<void>;
  onResendCode: () => Promise<void>;
  onVerifyCode: () => Promise<void>;
};

type Props = {
  notification: Pick<ReturnType<typeof useNotification>, 'graphqlErrorNotification' | 'successNotification'>;
  /** Hears of a verified number at once, while the window still shows its last step. */
  onSuccess?: (values: PhoneNumberOtpValues) => void;
  marketplace: Pick<MarketplaceConfig, 'phoneNumberCountryCodes'>;
  children: (state: PhoneNumberOtpState) => ReactNode;
};

const resolver = validationResolverFactory<PhoneNumberOtpValues>(VerifyOtpCodeSchema);

/** One form for number and code, and the two requests that lead from step to step. */
export const PhoneNumberOtpModalContainer = ({ notification, onSuccess, marketplace, children }: Props) => {
  const [step, setStep] = useState(PhoneNumberOtpModalStep.PhoneNumber);
  const [serverError, setServerError] = useState<string>();
  const form = useForm<PhoneNumberOtpValues>({ resolver, mode: 'onBlur', shouldFocusError: false });
  const { getValues, setValue } = form;

  const [sendCode, { loading: isSending }] = useSendOtpCodeMutation({
    onError: notification.graphqlErrorNotification,
  });
  const [verifyCode, { loading: isVerifying }] = useVerifyOtpCodeMutation({
    onError: (failure) => {
      const [refusal] = getGraphQLErrors(failure);
      if (refusal) setServerError(getTranslationKey(refusal));
      else notification.graphqlErrorNotification(failure);
    },
  });

  const firstCountryCode = marketplace.phoneNumberCountryCodes[0]?.code ?? '';
  useEffect(() => {
    if (!getValues('phoneNumber.countryCode')) setValue('phoneNumber.countryCode', firstCountryCode);
  }, [step, firstCountryCode, getValues, setValue]);

  /** Whether a request about these fields was made and went well. */
  const attempt = async (
    fields: (keyof PhoneNumberOtpValues)[],
    request: (values: PhoneNumberOtpValues) => Promise<{ data?: unknown }>,
  ) => {
    setServerError(undefined);
    if (!(await form.trigger(fields))) return false;
    try {
      return Boolean((await request(getValues())).data);
    } catch {
      setServerError(UNKNOWN_ERROR_KEY);
      return false;
    }
  };

  const requestCode = async () => {
    const isSent = await attempt(['phoneNumber'], ({ phoneNumber }) =>
      sendCode({ variables: { input: { phoneNumber: getValidPhoneNumber(phoneNumber) } } }),
    );
    // Digits of the last code would only be in the way of the new one's.
    if (isSent) form.resetField('verificationCode', { defaultValue: '' });
    return isSent;
  };
  const onSendCode = async () => {
    if (await requestCode()) setStep(PhoneNumberOtpModalStep.VerificationCode);
  };
  const onResendCode = async () => {
    if (await requestCode())
      notification.successNotification('login:2faModal.verificationCodeResendCodeSuccess');
  };

  const onVerifyCode = async () => {
    const isVerified = await attempt(
      ['phoneNumber', 'verificationCode'],
      ({ phoneNumber, verificationCode }) =>
        verifyCode({
          variables: { input: { phoneNumber: getValidPhoneNumber(phoneNumber), verificationCode } },
        }),
    );
    if (!isVerified) return;
    setStep(PhoneNumberOtpModalStep.Success);
    onSuccess?.(getValues());
  };

  return children({
    ...form,
    errors: form.formState.errors,
    step,
    serverError,
    loading: isSending || isVerifying,
    onChangePhoneNumber: () => setStep(PhoneNumberOtpModalStep.PhoneNumber),
    onSendCode,
    onResendCode,
    onVerifyCode,
  });
};
