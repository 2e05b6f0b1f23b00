import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { EmailField } from '@/mobile-ui-library/form/EmailField';
import { NewPasswordField } from '@/mobile-ui-library/form/NewPasswordField';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { AUTH_ROUTE } from '@/navigation/routes';
import { setInitialSignupStep } from '@/navigation/setInitialSignupStep';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { t } from '@/translations/i18n';
import type { PasswordScreenParams } from '../authParams';
import { AuthDivider } from '../frame/AuthDivider';
import { AuthFooterPrompt } from '../frame/AuthFooterPrompt';
import { AuthHeader } from '../frame/AuthHeader';
import { BaseSignupScreen } from '../frame/BaseSignupScreen';
import { ContentBox } from '../frame/ContentBox';
import { useAfterSignIn } from '../session/useAfterSignIn';
import { useSignInAttempt } from '../session/useSignInAttempt';
import { SocialButtons } from '../social/SocialButtons';
import { fallbackSource, sendSignupScreenSeenAmplitudeEvent } from '../tracking/authEvents';
import { useSignupContext } from './SignupContext';

/** The sign-up begins with an address and a password, or with a social account. */
export const CreateAccount = () => {
  const navigation = useNavigation();
  const { ostrell_source, legacyMode } = useUnwrapParams<PasswordScreenParams>();
  const { form, forgetSocialAccount } = useSignupContext();
  const password = useRef<TextInput>(null);
  const attempt = useSignInAttempt();
  useAfterSignIn({ asksForNotifications: false });

  useEffect(() => {
    sendSignupScreenSeenAmplitudeEvent({ ostrell_source, source: fallbackSource(legacyMode) });
  }, [ostrell_source, legacyMode]);

  const { errors } = form.formState;
  const isReady = Boolean(form.watch('email') && form.watch('password')) && !errors.email && !errors.password;
  const field = { ...form, validateOnChange: true };

  const goOn = async () => {
    Keyboard.dismiss();
    forgetSocialAccount();
    if (await form.trigger(['email', 'password'])) navigation.navigate(setInitialSignupStep());
  };

  return (
    <>
      <BaseSignupScreen>
        <ContentBox style={{ alignItems: 'stretch' }}>
          <AuthHeader title={t('signup:title')} subtitle={t('signup:invitationText')} />
          <View className="gap-250">
            <EmailField
              {...field}
              error={errors.email}
              returnKeyType="next"
              onSubmit={() => password.current?.focus()}
            />
            <NewPasswordField
              {...field}
              ref={password}
              name="password"
              testID="password-input"
              placeholder={t('login:password')}
              error={errors.password}
              returnKeyType="done"
            />
          </View>
          <Button size="large" disabled={!isReady} onPress={goOn}>
            {t('signup:createMyAccount')}
          </Button>
          <AuthDivider text={t('login:orContinueWith')} />
          <SocialButtons isSignupFromSocialLogin attempt={attempt} />
        </ContentBox>
        <AuthFooterPrompt
          promptText={t('signup:logInPrompt')}
          linkText={t('signup:goToLogin')}
          onLinkPress={() => navigation.navigate(AUTH_ROUTE.Login, { previousRoute: undefined })}
        />
      </BaseSignupScreen>
      {attempt.isRunning && <BusyVeil />}
    </>
  );
};
