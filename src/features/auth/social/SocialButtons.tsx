/*
 * Shows a round button for each social provider that is switched on, and starts a sign-in with the
 * one that is pressed. The attempt belongs to the screen and is shared with its other ways to sign
 * in, so while one runs all these buttons are disabled. The provider used last can carry a badge.
 */
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { isAppleAuthSupported } from '@/platform/appleSignIn';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { t } from '@/translations/i18n';
import { methodOfKind } from '../last-method/AuthMethod';
import { LastUsedBadge } from '../last-method/LastUsedBadge';
import { useLastAuthMethod } from '../last-method/useLastAuthMethod';
import type { SignInAttempt } from '../session/useSignInAttempt';
import { type SocialProvider, socialProviders } from './socialProviders';
import { useSocialSignIn } from './useSocialSignIn';

type ButtonProps = {
  provider: SocialProvider;
  isLastUsed: boolean;
  disabled: boolean;
  onPress: () => void;
};

/**
 * The provider's name picks the label's translation and the test ID. The badge hangs below the
 * label by absolute position, so it doesn't shift the row, and it lets touches through.
 */
const SocialButton = ({ provider: { name, icon }, isLastUsed, disabled, onPress }: ButtonProps) => (
  <View className="items-center gap-200">
    <TouchableOpacity
      role="button"
      aria-label={t(`common:${name}`)}
      testID={`${name}-button`}
      disabled={disabled}
      className="h-[64px] w-[64px] items-center justify-center rounded-full border border-grey-100 bg-white"
      onPress={onPress}
    >
      <BaseIcon svg name={icon} width={32} height={32} />
    </TouchableOpacity>
    <TextH6SemiBold>{t(`common:${name}`)}</TextH6SemiBold>
    {isLastUsed && (
      <View pointerEvents="none" className="absolute -right-400 -left-400 top-full items-center">
        <LastUsedBadge />
      </View>
    )}
  </View>
);

type Props = {
  /** Whether the row stands on a sign-up screen. */
  isSignupFromSocialLogin: boolean;
  /**
   * Kept by the screen; the buttons begin and end it through the social sign-in.
   */
  attempt: SignInAttempt;
  /**
   * Lets the screen block the row for reasons of its own, besides a running attempt.
   */
  disabled?: boolean;
};

/** The providers that people can sign in with. Nothing while all are switched off. */
export const SocialButtons = ({ isSignupFromSocialLogin, attempt, disabled = false }: Props) => {
  const { lastAuthMethod, showBadge } = useLastAuthMethod();
  const signInWith = useSocialSignIn({ isSignupFromSocialLogin, attempt });
  // Each flag is read by a hook, so all three calls must run at every render. That is why Apple's
  // flag stands before the check of the device: the other way round, the hook would be skipped
  // where Apple's sign-in isn't supported.
  const isOffered = {
    google: useFeatureFlag(FeatureFlags.GoogleLoginEnabled),
    facebook: useFeatureFlag(FeatureFlags.FacebookLoginEnabled),
    apple: useFeatureFlag(FeatureFlags.AppleLoginEnabled) && isAppleAuthSupported,
  };
  // Filtering keeps the order of the list of providers.
  const shown = socialProviders.filter(({ name }) => isOffered[name]);
  // Stands below the hooks, because returning earlier would change their number between renders.
  if (!shown.length) return null;

  return (
    <View testID="social-buttons" className="w-full flex-row justify-center gap-500">
      {shown.map((provider) => (
        <SocialButton
          key={provider.name}
          provider={provider}
          isLastUsed={showBadge && lastAuthMethod === methodOfKind[provider.socialType]}
          disabled={disabled || attempt.isRunning}
          onPress={() => signInWith(provider)}
        />
      ))}
    </View>
  );
};
