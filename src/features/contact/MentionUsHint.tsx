import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';

/** Asks callers to say where they found the advert. */
export const MentionUsHint = () => (
  <View className="flex-row gap-200">
    <BaseIcon name="Tips" />
    <TextPCaption className="shrink text-content-secondary">
      {t('phoneNumber:modal.info.mention', { marketplace: marketplace.name })}
    </TextPCaption>
  </View>
);
