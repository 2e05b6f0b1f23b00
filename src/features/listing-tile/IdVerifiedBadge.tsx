import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

type Props = {
  /** Blue on white, where the badge stands in a text. */
  invertedColors?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const IdVerifiedBadge = ({ invertedColors = false, style }: Props) => {
  const color = colors[invertedColors ? 'color-brand-trust' : 'color-content-invert'];
  return (
    <View
      className={`flex-row items-center gap-50 self-start rounded-[4px] ${
        invertedColors ? 'bg-action-tertiary' : 'bg-brand-trust px-100 py-50'
      }`}
      style={style}
    >
      <BaseIcon name="IdVerified" style={{ fontSize: 16, color }} />
      <TextPCaptionSemiBold style={{ color }}>{t('common:idVerified')}</TextPCaptionSemiBold>
    </View>
  );
};
