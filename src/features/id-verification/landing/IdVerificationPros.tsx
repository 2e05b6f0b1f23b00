import { View } from 'react-native';
import { IdVerificationBadge } from '@/mobile-ui-library/IdVerificationBadge';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

const pros = [
  { name: 'verify', icon: 'Security', color: 'color-brand', showBadge: false },
  { name: 'why', icon: 'IdVerified', color: 'color-brand-trust', showBadge: true },
  { name: 'safe', icon: 'Protection', color: 'color-brand', showBadge: false },
] as const;

export const IdVerificationPros = () => (
  <View className="gap-300 p-300">
    {pros.map(({ name, icon, color, showBadge }) => (
      <View key={name} className="gap-200 rounded-[8px] bg-surface-primary p-300">
        <View className="flex-row items-center gap-250">
          <BaseIcon name={icon} style={{ fontSize: 48, color: colors[color] }} />
          <View className="flex-1 gap-100">
            <TextH6SemiBold role="heading">{t(`idVerification:pros.${name}.title`)}</TextH6SemiBold>
            {showBadge && <IdVerificationBadge verified badgeType="block" />}
          </View>
        </View>
        <TextPStandard className="text-content-secondary">
          {t(`idVerification:pros.${name}.description`)}
        </TextPStandard>
      </View>
    ))}
  </View>
);
