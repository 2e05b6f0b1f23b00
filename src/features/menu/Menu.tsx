import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { appPackageManifest } from '@/config/appPackageManifest';
import { Config, shouldAllowEnvironmentChange } from '@/config/Config';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { MENU_ROUTE, ROOT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { MenuRow } from './MenuRow';
import { links } from './staticPages';

const version = `v${appPackageManifest.version} (${Config.NATIVE_VERSION}) ${Config.JS_BUNDLE_VERSION}`;

/** The site's information pages, and which version of the app this is. */
export const Menu = () => {
  const navigation = useNavigation();
  const open = (screen: string, params?: object) => () =>
    navigation.navigate(ROOT_ROUTE.Menu, { screen, params });

  return (
    <ScrollView className="flex-1 bg-surface-primary" contentContainerClassName="p-300">
      <TextH3PalmMedium role="heading" className="mb-200">
        {t('footer:information.heading')}
      </TextH3PalmMedium>
      {Object.values(links).map(({ url, translationKey }) => (
        <MenuRow key={translationKey} onPress={open(MENU_ROUTE.StaticPage, { url })}>
          <TextPStandard>{t(translationKey)}</TextPStandard>
        </MenuRow>
      ))}
      {shouldAllowEnvironmentChange() && (
        <MenuRow onPress={open(MENU_ROUTE.DebugSettings)}>
          <TextH6SemiBold>{t('menu:debugSettings')}</TextH6SemiBold>
          <BaseIcon name="Warning" style={{ fontSize: 24, color: colors['green-500'] }} />
        </MenuRow>
      )}
      <TextPCaption className="mt-400 text-center text-grey-500">{version}</TextPCaption>
    </ScrollView>
  );
};
