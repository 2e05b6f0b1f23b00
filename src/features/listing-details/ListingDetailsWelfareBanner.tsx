import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { openLink } from '@/services/links/openLink';
import { externalLinks, marketplace } from '@/sites';
import { t } from '@/translations/i18n';

export const ListingDetailsWelfareBanner = () => (
  <View className="gap-200 rounded-[8px] bg-green-50 p-300">
    <View className="flex-row items-center gap-200">
      <TextH3PalmMedium role="heading" className="flex-1">
        {t('listingDetails:welfareBanner.header')}
      </TextH3PalmMedium>
      <BaseIcon svg name="WelfareLogo" />
    </View>
    <TextPStandard className="text-content-secondary">
      {t('listingDetails:welfareBanner.description', { siteName: marketplace.name })}
    </TextPStandard>
    <Button
      size="small"
      variant="ghost-primary"
      className="self-start border-0 px-0"
      onPress={() => openLink(externalLinks.welfareFaq, { errorName: 'WelfareBannerFaqLinkError' })}
    >
      {t('listingDetails:welfareBanner.link')}
    </Button>
  </View>
);
