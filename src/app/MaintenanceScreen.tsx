import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { openLink } from '@/services/links/openLink';
import { externalLinks, logo as Logo } from '@/sites';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';

const linkTo =
  (url = '') =>
  ({ children }: PropsWithChildren) => (
    <TextPStandard
      role="link"
      className="leading-[24px] text-brand"
      onPress={() => openLink(url, { errorName: 'MaintenanceScreenLinkError' })}
    >
      {children}
    </TextPStandard>
  );

const links = { igLink: linkTo(externalLinks.instagram), fbLink: linkTo(externalLinks.facebook) };

/** In place of the whole app while the service is being worked on. */
export const MaintenanceScreen = () => (
  <BaseScreen
    edges={['top']}
    containerStyle={{ backgroundColor: colors.white }}
    style={{ backgroundColor: colors['grey-50'] }}
  >
    <ScrollView>
      <View className="items-center bg-white pb-[30px] pt-[10px]">
        <Logo />
      </View>
      <View className="mt-[56px] items-center bg-white p-[40px]">
        <BaseIcon svg name="Maintenance" width={160} height={160} />
        <TextH2PalmBig role="heading" className="mb-[16px] mt-[24px] text-center">
          {t('maintenance:title')}
        </TextH2PalmBig>
        <TextPStandard className="text-center leading-[24px] text-grey-500">
          {t('maintenance:description')}
        </TextPStandard>
        <TextPStandard className="mt-[16px] text-center leading-[24px] text-grey-500">
          <RichText i18nKey="maintenance:followMessage" components={links} />
        </TextPStandard>
      </View>
    </ScrollView>
  </BaseScreen>
);
