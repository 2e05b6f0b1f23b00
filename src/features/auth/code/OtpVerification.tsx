/*
 * Draws the step where a code is typed in, with ways out for those who can't use it.
 * `useOtpVerification` holds the form, the resending and the sign-in attempt, while the screen
 * itself keeps only whether the options are open. The two-factor modal gets its state and the same
 * attempt from that hook, and reports back through `closeSecondStep` and `onCodeSpent`.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { CodeField } from '@/mobile-ui-library/form/CodeField';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { AUTH_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { AuthHeader } from '../frame/AuthHeader';
import { BackButton } from '../frame/BackButton';
import { BaseSignupScreen } from '../frame/BaseSignupScreen';
import { ContentBox } from '../frame/ContentBox';
import { useAfterSignIn } from '../session/useAfterSignIn';
import { AmplitudeAuthSuccessMethod } from '../tracking/authPlan';
import { TwoFactorAuthenticationModal } from '../two-factor/TwoFactorAuthenticationModal';
import type { CodeParams } from './codeParams';
import { OtpVerificationOptionsModal } from './OtpVerificationOptionsModal';
import { OTP_DIGIT_COUNT, useOtpVerification } from './useOtpVerification';

/** Takes the code that was sent to an address. */
export const OtpVerification = () => {
  const navigation = useNavigation();
  // The e-mail step opens this screen, always with all of them.
  const params = useRoute().params as CodeParams;
  // Only what the screen itself uses is taken out. The hook gets `params` whole, including the
  // token that belongs to the code.
  const { email, ostrell_source, previousRoute, optionalParams } = params;
  const [areOptionsShown, setAreOptionsShown] = useState(false);
  // `attempt` is handed on to the two-factor modal, so both steps work on one sign-in attempt
  // rather than each starting its own.
  const {
    form,
    isComplete,
    isSubmitting,
    isResending,
    onContinue,
    onResend,
    attempt,
    twoFactorState,
    closeSecondStep,
    onCodeSpent,
  } = useOtpVerification(params);
  useAfterSignIn();

  // Replacing takes this screen off the stack, so going back from the password screen doesn't
  // return to the code. The parameters are listed one by one: where to go afterwards and the
  // source are kept, while the address and the code's token are left behind.
  const enterPassword = () =>
    navigation.dispatch(
      StackActions.replace(AUTH_ROUTE.Login, {
        legacyMode: true,
        ostrell_source,
        previousRoute,
        optionalParams,
      }),
    );

  // Codes may hold letters, hence the default keyboard and the capitals. The options button is
  // disabled during a resend. As choosing an option closes the modal, that button is the only way
  // back to it, so a second resend can't be started from there while the first is running.
  return (
    <BaseSignupScreen>
      <TwoFactorAuthenticationModal
        {...twoFactorState}
        attempt={attempt}
        originatingMethod={AmplitudeAuthSuccessMethod.Otp}
        onCompleted={closeSecondStep}
        onCodeSpent={onCodeSpent}
      />
      <OtpVerificationOptionsModal
        visible={areOptionsShown}
        email={email}
        onClose={() => setAreOptionsShown(false)}
        onSendCodeAgain={onResend}
        onEnterPassword={enterPassword}
      />
      <ContentBox>
        <View className="w-full items-center gap-200">
          <AuthHeader title={t('login:newLogin.otpVerification.title')} />
          <TextPStandard className="w-full text-center text-content-secondary">
            <RichText
              i18nKey="login:newLogin.otpVerification.subtitle"
              values={{ email }}
              components={{ bold: TextH6SemiBold }}
            />
          </TextPStandard>
        </View>
        <CodeField
          {...form}
          name="otpCode"
          cellCount={OTP_DIGIT_COUNT}
          keyboardType="default"
          autoCapitalize="characters"
          autoFocus
        />
        <View className="w-full gap-250">
          <Button
            size="large"
            testID="otp-verification-continue"
            disabled={!isComplete}
            loading={isSubmitting}
            onPress={onContinue}
          >
            {t('login:newLogin.otpVerification.continue')}
          </Button>
          <Button
            size="large"
            variant="tertiary"
            testID="otp-verification-options"
            disabled={isResending}
            onPress={() => setAreOptionsShown(true)}
          >
            {t('login:newLogin.otpVerification.options')}
          </Button>
        </View>
        <View className="flex-row items-center gap-200">
          <BaseIcon name="Security" style={{ color: colors['color-content-secondary'] }} />
          <TextPCaption className="text-content-secondary">
            {t('login:newLogin.otpVerification.secureConnection')}
          </TextPCaption>
        </View>
        <BackButton onPress={() => navigation.goBack()} />
      </ContentBox>
    </BaseSignupScreen>
  );
};
