import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

export const ListingBoostedBadge = () => (
  <View className="mr-100 flex-row items-center gap-50 self-start rounded-[4px] bg-yellow-500 px-100">
    <BaseIcon name="Boost" style={{ fontSize: 12, color: colors.black }} />
    <TextPCaptionSemiBold className="text-[10px] leading-[20px] text-black uppercase">
      {t('myAccount:boostedBadgeLabel')}
    </TextPCaptionSemiBold>
  </View>
);
