import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

export const InstantPayoutWarning = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View className="flex-row gap-250 rounded-[8px] bg-orange-100 px-300 py-250" style={style}>
    <BaseIcon name="Tooltip" style={{ fontSize: 20, color: colors['orange-700'] }} />
    <View className="flex-1 gap-50">
      <TextH6SemiBold>{t('petPayment:bankDetails.instantPayoutWarning.title')}</TextH6SemiBold>
      <TextPCaption>{t('petPayment:bankDetails.instantPayoutWarning.content')}</TextPCaption>
    </View>
  </View>
);
