import { View } from 'react-native';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { t } from '@/translations/i18n';

export const NewFeatureBadge = () => (
  <View className="h-[21px] justify-center rounded-[11px] bg-action-primary px-200">
    <TextPCaptionSemiBold className="text-content-invert">
      {t('common:new').toUpperCase()}
    </TextPCaptionSemiBold>
  </View>
);
