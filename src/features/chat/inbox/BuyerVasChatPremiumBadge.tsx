import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

export const BuyerVasChatPremiumBadge = () => (
  <View className="shrink-0 flex-row items-center gap-[3px] rounded-[4px] bg-green-500 px-[5px]">
    <BaseIcon svg name="Premium" width={14} color={colors.white} />
    <TextPCaptionSemiBold className="text-[10px] text-content-invert uppercase">
      {t('buyerVas:checkout.premiumTitle')}
    </TextPCaptionSemiBold>
  </View>
);
