import { useEffect } from 'react';
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { CodeField } from '@/mobile-ui-library/form/CodeField';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH4Small } from '@/mobile-ui-library/text/TextH4Small';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { logger } from '@/services/logger/logger';
import { TwoFactorAuthType } from '@/shared-common/enums/TwoFactorAuthType';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { t } from '@/translations/i18n';
import type { SignInAttempt } from '../session/useSignInAttempt';
import type { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
import { useTwoFactorAuthentication } from './useTwoFactorAuthentication';
import { type TwoFactorValues, Verify2FACodeSchema } from './Verify2FACodeSchema';

type Props = {
  /** The screen's, which a closed dialog gives up. */
  attempt: SignInAttempt;
  twoFactorAuthenticationToken: string;
  twoFactorAuthenticationValue: TwoFactorAuthType;
  visible: boolean;
  /** The code was right. */
  onCompleted: () => void;
  onCodeSpent: () => Promise<void>;
  /** Seconds until a code can be asked for again. */
  resendCountdownTimer: number;
  onResendPressCallback: () => void;
  originatingMethod: AmplitudeAuthSuccessMethod;
};

const resolver = validationResolverFactory<TwoFactorValues>(Verify2FACodeSchema);

/** The second step of a sign-in: the code that the server sent by text message or e-mail. */
export const TwoFactorAuthenticationModal = ({
  attempt,
  twoFactorAuthenticationToken,
  twoFactorAuthenticationValue,
  visible,
  onCompleted,
  onCodeSpent,
  resendCountdownTimer,
  onResendPressCallback,
  originatingMethod,
}: Props) => {
  const form = useForm<TwoFactorValues>({ resolver, mode: 'onSubmit', shouldFocusError: false });
  const { reset } = form;
  const { loading, resendLoading, onSubmit, forgetCheck, resendTwoFactorAuthCode } =
    useTwoFactorAuthentication({
      attempt,
      twoFactorAuthenticationToken,
      originatingMethod,
      onCompleted,
      onCodeSpent,
    });
  // Each sign-in has a code of its own.
  useEffect(() => {
    if (!visible || !twoFactorAuthenticationToken) return;
    reset();
    forgetCheck();
  }, [visible, twoFactorAuthenticationToken, reset, forgetCheck]);
  const isSms = twoFactorAuthenticationValue === TwoFactorAuthType.Sms;
  const canResend = resendCountdownTimer === 0;

  const submit = () =>
    form
      .handleSubmit(onSubmit)()
      .catch((error) => logger.recordError(error, 'TwoFactorAuthenticationError'));
  const resend = async () => {
    if (!(await resendTwoFactorAuthCode())) return;
    form.setValue('twoFactorAuthenticationCode', '');
    onResendPressCallback();
  };

  return (
    <BaseModal
      visible={visible}
      onRequestClose={attempt.end}
      title={t('login:2faModal.twoFactorAuthentication', {
        method: t(isSms ? 'login:2faModal.sms' : 'login:2faModal.email'),
      })}
    >
      <View className="gap-300">
        <TextH4Small role="heading" className="text-center">
          {t('login:2faModal.title')}
        </TextH4Small>
        <TextPStandard className="text-center text-content-secondary">
          {t('login:2faModal.description', {
            method: t(isSms ? 'login:2faModal.phone' : 'login:2faModal.email'),
          })}
        </TextPStandard>
        <CodeField
          {...form}
          name="twoFactorAuthenticationCode"
          error={form.formState.errors.twoFactorAuthenticationCode}
          autoFocus
        />
        <Button size="large" loading={loading} onPress={submit}>
          {t('login:2faModal.verify-submit')}
        </Button>
        <Button
          variant="ghost-primary"
          disabled={!canResend || resendLoading}
          icon={canResend ? <BaseIcon svg name="RotateLeft" width={24} height={24} /> : undefined}
          onPress={resend}
        >
          {canResend
            ? t('login:2faModal.verificationCodeResendCode')
            : t('login:2faModal.verificationCodeResendCodeWithCountdown', {
                countdown: resendCountdownTimer,
              })}
        </Button>
      </View>
    </BaseModal>
  );
};
