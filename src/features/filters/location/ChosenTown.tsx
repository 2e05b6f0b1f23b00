/*
 * Shows the town that is searched around, with its county on a second line, and a button that
 * calls onEdit. It holds no state: the caller decides when a town is there to show and what
 * editing opens. A county that is null, undefined or empty drops the whole second line, so the
 * word before it is never left standing alone.
 */
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

type Props = { town: string; county?: string | null; onEdit: () => void };

export const ChosenTown = ({ town, county, onEdit }: Props) => (
  <View className="flex-row items-center justify-between gap-200">
    <View className="shrink">
      <TextPStandard className="text-brand">{town}</TextPStandard>
      {county ? (
        <TextPCaption className="text-content-secondary">
          {t('common:in')} {county}
        </TextPCaption>
      ) : null}
    </View>
    <TouchableOpacity role="button" className="flex-row items-center gap-100" onPress={onEdit}>
      <BaseIcon name="Edit" style={{ fontSize: 16, color: colors['color-brand'] }} />
      <TextH6SemiBold className="text-brand">{t('common:edit')}</TextH6SemiBold>
    </TouchableOpacity>
  </View>
);
