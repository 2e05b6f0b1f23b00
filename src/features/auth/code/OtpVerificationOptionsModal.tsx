/*
 * Offers another code or the password to someone stuck at the code step. It keeps no state: the
 * parent decides whether it is visible and supplies both actions, and either row closes the modal
 * before its action runs.
 */
import { View } from 'react-native';
import { BaseModal } from '@/mobile-ui-library/base/BaseModal';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

type Props = {
  visible: boolean;
  /**
   * Shown only as the caption under the resend option; `onSendCodeAgain` gets no address from
   * here.
   */
  email: string;
  onClose: () => void;
  onSendCodeAgain: () => void;
  onEnterPassword: () => void;
};

type OptionProps = { testID: string; icon: string; label: string; caption: string; onPress: () => void };

/**
 * One row of the modal. The whole row is the touch target, and its role tells screen readers that
 * it is a button.
 */
const Option = ({ testID, icon, label, caption, onPress }: OptionProps) => (
  <TouchableOpacity
    role="button"
    testID={testID}
    className="flex-row items-center gap-300 py-200"
    onPress={onPress}
  >
    <BaseIcon name={icon} style={{ fontSize: 24, color: colors['color-brand'] }} />
    <View className="flex-1 gap-50">
      <TextH6SemiBold>{label}</TextH6SemiBold>
      <TextPCaption className="text-content-secondary">{caption}</TextPCaption>
    </View>
  </TouchableOpacity>
);

/** For who can't use the code: another one, or the password. */
export const OtpVerificationOptionsModal = ({
  visible,
  email,
  onClose,
  onSendCodeAgain,
  onEnterPassword,
}: Props) => {
  // Returns a handler instead of acting: `closeAnd(onSendCodeAgain)` runs at render, the inner
  // function at the press. Closing comes first because an action may replace the screen that holds
  // the visible state.
  const closeAnd = (action: () => void) => () => {
    onClose();
    action();
  };
  return (
    <BaseModal
      visible={visible}
      onRequestClose={onClose}
      title={t('login:newLogin.otpVerification.verificationMethods')}
    >
      <View className="gap-200">
        <Option
          testID="otp-options-send-code-again"
          icon="Messages"
          label={t('login:newLogin.otpVerification.sendCodeAgain')}
          caption={email}
          onPress={closeAnd(onSendCodeAgain)}
        />
        <Option
          testID="otp-options-enter-password"
          icon="LoginLogout"
          label={t('login:newLogin.otpVerification.enterPassword')}
          caption={t('login:newLogin.otpVerification.onlyForRegisteredUsers')}
          onPress={closeAnd(onEnterPassword)}
        />
      </View>
    </BaseModal>
  );
};
