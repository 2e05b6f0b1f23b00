import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { Button } from '@/mobile-ui-library/button/Button';
import { EmailField } from '@/mobile-ui-library/form/EmailField';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useResetPasswordMutation } from '@/services/session/session.generated';
import { ResetPasswordSchema } from '@/shared-common/validation/ResetPasswordSchema';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { AuthHeader } from '../frame/AuthHeader';
import { BaseSignupScreen } from '../frame/BaseSignupScreen';
import { ContentBox } from '../frame/ContentBox';
import { sendForgetPasswordRequestedAmplitudeEvent } from '../tracking/authEvents';

type Values = { email: string };
const resolver = validationResolverFactory<Values>(ResetPasswordSchema);

/** Has a link sent with which a new password is set on the site. */
export const ForgotPassword = () => {
  const navigation = useNavigation();
  const [isSent, setIsSent] = useState(false);
  const { graphqlErrorNotification } = useNotification();
  const [resetPassword, { loading }] = useResetPasswordMutation({ onError: graphqlErrorNotification });
  const form = useForm<Values>({ resolver, mode: 'onChange', shouldFocusError: false });
  const email = form.watch('email');
  const { email: error } = form.formState.errors;

  const send = async (variables: Values) => {
    const { error: failure } = await resetPassword({ variables });
    if (failure) return;
    setIsSent(true);
    sendForgetPasswordRequestedAmplitudeEvent();
  };
  const submit = () => {
    Keyboard.dismiss();
    return form.handleSubmit(send)();
  };

  return (
    <BaseSignupScreen keyboardVerticalOffset={20}>
      <ContentBox>
        <BaseIcon svg name="ForgotPassword" width={160} height={160} />
        {isSent ? (
          <View className="w-full items-center gap-200">
            <AuthHeader title={t('login:passwordResetSuccessTitle')} />
            <TextPStandard className="w-full text-center text-content-secondary">
              <RichText
                i18nKey="login:passwordResetSuccessDetails"
                values={{ email }}
                components={{ email: TextH6SemiBold }}
              />
            </TextPStandard>
          </View>
        ) : (
          <>
            <AuthHeader title={t('login:needNewPassword')} subtitle={t('login:passwordResetExplanation')} />
            <View className="w-full">
              <EmailField {...form} error={error} validateOnChange />
            </View>
            <Button
              size="large"
              className="w-full"
              disabled={!email || Boolean(error)}
              loading={loading}
              onPress={submit}
            >
              {t('login:requestPasswordResetLink')}
            </Button>
          </>
        )}
        <BaseLink text={t('login:backToLogin')} onPress={() => navigation.goBack()} />
      </ContentBox>
    </BaseSignupScreen>
  );
};
