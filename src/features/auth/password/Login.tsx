import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { AUTH_ROUTE } from '@/navigation/routes';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { useAuth } from '@/services/session/useAuth';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { t } from '@/translations/i18n';
import type { PasswordScreenParams } from '../authParams';
import { AuthFooterPrompt } from '../frame/AuthFooterPrompt';
import { AuthHeader } from '../frame/AuthHeader';
import { BackButton } from '../frame/BackButton';
import { BaseSignupScreen } from '../frame/BaseSignupScreen';
import { ContentBox } from '../frame/ContentBox';
import { useAfterSignIn } from '../session/useAfterSignIn';
import { useSignInAttempt } from '../session/useSignInAttempt';
import { fallbackSource, sendLoginScreenSeenAmplitudeEvent } from '../tracking/authEvents';
import { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
import { TwoFactorAuthenticationModal } from '../two-factor/TwoFactorAuthenticationModal';
import { LoginForm } from './LoginForm';
import { LoginSchema, type LoginValues } from './LoginSchema';
import { useLogin } from './useLogin';
import { useLoginFlow } from './useLoginFlow';

const resolver = validationResolverFactory<LoginValues>(LoginSchema);

/** Signing in with a password. */
export const Login = () => {
  const navigation = useNavigation();
  const { ostrell_source, legacyMode } = useUnwrapParams<PasswordScreenParams>();
  const { isAuthorizing } = useAuth();
  const attempt = useSignInAttempt();
  const { formState, register, unregister, watch, setValue, requires } = useForm<LoginValues>({
    resolver,
    mode: 'onChange',
    defaultValues: { email: '', password: '' },
    shouldFocusError: false,
  });
  const { onLoginPress, onCodeSpent, twoFactorState, closeSecondStep } = useLoginFlow({
    attempt,
    login: useLogin(attempt),
    watch,
  });
  useAfterSignIn();

  useEffect(() => {
    sendLoginScreenSeenAmplitudeEvent({ ostrell_source, source: fallbackSource(legacyMode) });
  }, [ostrell_source, legacyMode]);

  return (
    <>
      <TwoFactorAuthenticationModal
        {...twoFactorState}
        attempt={attempt}
        originatingMethod={AmplitudeAuthSuccessMethod.Password}
        onCompleted={closeSecondStep}
        onCodeSpent={onCodeSpent}
      />
      <BaseSignupScreen>
        <ContentBox>
          <AuthHeader title={t('login:welcomeBack')} />
          <LoginForm
            form={{ register, unregister, watch, setValue, requires, errors: formState.errors }}
            isAuthorizing={isAuthorizing}
            attempt={attempt}
            onLoginPress={onLoginPress}
            onForgotPasswordPress={() => navigation.navigate(AUTH_ROUTE.ForgotPassword)}
          />
          <BackButton
            onPress={() => {
              Keyboard.dismiss();
              navigation.goBack();
            }}
          />
        </ContentBox>
        <AuthFooterPrompt
          promptText={t('login:signUpInvitationHeader')}
          linkText={t('login:signUpButton')}
          onLinkPress={() => navigation.navigate(AUTH_ROUTE.CreateAccount, { previousRoute: undefined })}
        />
      </BaseSignupScreen>
      {attempt.isRunning && <BusyVeil />}
    </>
  );
};
