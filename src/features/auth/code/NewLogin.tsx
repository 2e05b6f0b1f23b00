/*
 * Draws the first step of signing in: social buttons above a form for an e-mail address, which
 * `useNewLogin` submits. The social attempt and the e-mail submission exclude each other: the
 * buttons are disabled while the form submits, and the form can't be sent while the social attempt
 * runs. The route's parameters go to `useNewLogin` together with the form.
 */
import { Keyboard, View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { EmailField } from '@/mobile-ui-library/form/EmailField';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { BusyVeil } from '@/mobile-ui-library/loader/BusyVeil';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { t } from '@/translations/i18n';
import type { AuthParams } from '../authParams';
import { AuthDivider } from '../frame/AuthDivider';
import { AuthHeader } from '../frame/AuthHeader';
import { BaseSignupScreen } from '../frame/BaseSignupScreen';
import { ContentBox } from '../frame/ContentBox';
import { useAfterSignIn } from '../session/useAfterSignIn';
import { useSignInAttempt } from '../session/useSignInAttempt';
import { SocialButtons } from '../social/SocialButtons';
import { EmailSchema, type EmailValues } from './EmailSchema';
import { useNewLogin } from './useNewLogin';

/**
 * Built once outside the component, so all renders use the same resolver.
 */
const resolver = validationResolverFactory<EmailValues>(EmailSchema);

/** Signing in and signing up in one: whoever proves an address by a code is let in or asked for a name. */
export const NewLogin = () => {
  const params = useUnwrapParams<AuthParams>();
  const socialAttempt = useSignInAttempt();
  // Validating on each change keeps the error current while typing, which `isReady` relies on. The
  // empty default makes the field a string from the first render.
  const form = useForm<EmailValues>({
    resolver,
    mode: 'onChange',
    defaultValues: { email: '' },
    shouldFocusError: false,
  });
  const { onContinue, isSubmitting } = useNewLogin({ ...params, form });
  useAfterSignIn();

  const { email: error } = form.formState.errors;
  // The address is tested apart from the error because an untouched form has no error yet: ''
  // gives false without one, a malformed address gives false through its error, and a valid one
  // gives true if nothing is running.
  const isReady = Boolean(form.watch('email')) && !error && !isSubmitting && !socialAttempt.isRunning;

  return (
    <>
      <BaseSignupScreen>
        <ContentBox>
          <AuthHeader title={t('login:newLogin.title')} />
          <SocialButtons isSignupFromSocialLogin={false} attempt={socialAttempt} disabled={isSubmitting} />
          <AuthDivider text={t('login:orContinueWith')} />
          <View className="w-full gap-200">
            <EmailField
              {...form}
              testID="new-login-email-input"
              placeholder={t('common:email')}
              error={error}
              disabled={isSubmitting}
              validateOnBlur
              returnKeyType="done"
              onSubmit={() => {
                Keyboard.dismiss();
                // The keyboard's done key doesn't pass through the button and its `disabled`, so
                // the same condition is tested again here.
                if (isReady) onContinue();
              }}
            />
            <TextPCaption className="px-300 text-content-secondary">
              {t('login:newLogin.emailHelper')}
            </TextPCaption>
          </View>
          <Button
            size="large"
            className="w-full"
            testID="new-login-continue"
            disabled={!isReady}
            loading={isSubmitting}
            onPress={onContinue}
          >
            {t('login:newLogin.continue')}
          </Button>
        </ContentBox>
      </BaseSignupScreen>
      {socialAttempt.isRunning && <BusyVeil />}
    </>
  );
};
