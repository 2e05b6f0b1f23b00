import { useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { useOnBoardingShown } from '@/features/onboarding/useOnBoardingShown';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useMediaSize } from '@/mobile-ui-library/useMediaSize';
import { AUTH_ROUTE, ROOT_ROUTE } from '@/navigation/routes';
import { useRedirect } from '@/navigation/useRedirect';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import { logo as Logo } from '@/sites';
import { t } from '@/translations/i18n';
import type { AuthParams } from './authParams';
import { useAfterSignIn } from './session/useAfterSignIn';

const OTHER_CONTENT_HEIGHT = 452;

/** The door to the account: log in, create one, or go on without. */
export const WelcomeScreen = () => {
  const navigation = useNavigation();
  const isInRootStack = useRoute().name === ROOT_ROUTE.WelcomeScreen;
  const { previousRoute, optionalParams, ostrell_source } = useUnwrapParams<AuthParams>();
  const { setShownOnBoardingPage } = useOnBoardingShown();
  const { mainPageRedirect, mainPageRedirectResetRouting } = useRedirect();
  // A slow restore can begin a session here, and so can a sign-in that was left a moment too late.
  useAfterSignIn({ isShownAtSignOut: true });

  // In a low window the picture leaves the buttons in sight.
  const { width, height } = useMediaSize();
  const pictureSize = Math.min(width - 48, Math.max(height - OTHER_CONTENT_HEIGHT, 120));

  const open = (screen: string, origin: AuthOstrellSource) => () =>
    navigation.navigate(ROOT_ROUTE.Auth, {
      screen,
      params: { previousRoute, ostrell_source: ostrell_source || origin, optionalParams },
    });
  const skip = () => {
    setShownOnBoardingPage();
    if (isInRootStack) mainPageRedirectResetRouting();
    else mainPageRedirect();
  };

  return (
    <BaseScreen edges={['top', 'bottom']}>
      <ScrollView contentContainerClassName="grow items-center p-400">
        <Logo height={36} />
        <BaseIcon
          svg
          name="WelcomeImage"
          width={pictureSize}
          height={pictureSize}
          style={{ marginTop: 32, marginBottom: 24 }}
        />
        <TextH2PalmBig role="heading">{t('onBoarding:welcomeScreen:welcome')}</TextH2PalmBig>
        <TextPStandard className="mx-400 mb-500 mt-200 text-center text-content-secondary">
          {t('onBoarding:welcomeScreen:description')}
        </TextPStandard>
        <View className="mt-auto w-full gap-250">
          <Button
            size="large"
            testID="welcome-screen-login-button"
            onPress={open(AUTH_ROUTE.Login, AuthOstrellSource.Login)}
          >
            {t('onBoarding:welcomeScreen:login')}
          </Button>
          <Button
            size="large"
            variant="secondary"
            onPress={open(AUTH_ROUTE.CreateAccount, AuthOstrellSource.Signup)}
          >
            {t('onBoarding:welcomeScreen:createAccount')}
          </Button>
        </View>
        <TouchableOpacity role="button" testID="welcome-screen-skip-button" className="mt-350" onPress={skip}>
          <TextH6SemiBold className="text-brand">{t('onBoarding:welcomeScreen:skip')}</TextH6SemiBold>
        </TouchableOpacity>
      </ScrollView>
    </BaseScreen>
  );
};
