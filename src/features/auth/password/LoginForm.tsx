import { useRef, useState } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { Button } from '@/mobile-ui-library/button/Button';
import { EmailField } from '@/mobile-ui-library/form/EmailField';
import type { FieldError, FormContract } from '@/mobile-ui-library/form/FormContract';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { t } from '@/translations/i18n';
import { AuthDivider } from '../frame/AuthDivider';
import { AuthMethod } from '../last-method/AuthMethod';
import { LastUsedBadge } from '../last-method/LastUsedBadge';
import { useLastAuthMethod } from '../last-method/useLastAuthMethod';
import type { SignInAttempt } from '../session/useSignInAttempt';
import { SocialButtons } from '../social/SocialButtons';
import type { LoginValues } from './LoginSchema';

type Props = {
  form: Omit<FormContract, 'name' | 'error'> & {
    errors: Partial<Record<keyof LoginValues, FieldError>>;
  };
  isAuthorizing: boolean;
  attempt: SignInAttempt;
  onLoginPress: () => void;
  onForgotPasswordPress: () => void;
};

export const LoginForm = ({ form, isAuthorizing, attempt, onLoginPress, onForgotPasswordPress }: Props) => {
  const { errors, ...fields } = form;
  const password = useRef<TextInput>(null);
  const [hasTypedEmail, setHasTypedEmail] = useState(false);
  const { lastAuthMethod, showBadge } = useLastAuthMethod();
  const isEmailBadgeShown = showBadge && lastAuthMethod === AuthMethod.Email && !hasTypedEmail;
  const isComplete =
    Boolean(fields.watch('email') && fields.watch('password')) && !errors.email && !errors.password;

  return (
    <View className="w-full">
      <View className="gap-250">
        <EmailField
          {...fields}
          error={errors.email}
          disabled={isAuthorizing}
          validateOnBlur
          returnKeyType="next"
          onChange={() => setHasTypedEmail(true)}
          onSubmit={() => password.current?.focus()}
          postfix={isEmailBadgeShown && <LastUsedBadge />}
        />
        <TextField
          {...fields}
          ref={password}
          name="password"
          testID="password-input"
          placeholder={t('login:password')}
          error={errors.password}
          disabled={isAuthorizing}
          validateOnBlur
          secureTextEntry
          textContentType="password"
          autoComplete="password"
          returnKeyType="done"
          onSubmit={() => {
            Keyboard.dismiss();
            if (isComplete) onLoginPress();
          }}
        />
      </View>
      <View className="mt-250 mb-300 self-end">
        <BaseLink text={t('login:forgotPassword')} onPress={onForgotPasswordPress} />
      </View>
      <Button
        size="large"
        testID="login-press"
        disabled={!isComplete}
        loading={isAuthorizing}
        onPress={onLoginPress}
      >
        {t('login:login')}
      </Button>
      <View className="mt-400 gap-400">
        <AuthDivider text={t('login:orContinueWith')} />
        <SocialButtons isSignupFromSocialLogin={false} attempt={attempt} />
      </View>
    </View>
  );
};
