import { Pressable, View } from 'react-native';
import { t } from '@/translations/i18n';
import { ScreenModal } from '../base/ScreenModal';
import { BaseIcon } from '../icon/BaseIcon';
import type { Place } from '../measureOnPage';
import { TouchableOpacity } from '../TouchableOpacity';
import { TextH6SemiBold } from '../text/TextH6SemiBold';
import { TextPCaption } from '../text/TextPCaption';
import { colors, theme } from '../theme/theme';
import { useWindowFrame } from '../useWindowFrame';

type Props = { anchor: Place; title: string; description: string; onClose: () => void };

const WIDTH = 250;
const MARGIN = 8;
const shadow = { ...theme.baseShadow, shadowColor: colors['grey-900'], shadowRadius: 6, elevation: 5 };

export const TooltipPopover = ({ anchor, title, description, onClose }: Props) => {
  const window = useWindowFrame();
  const middle = anchor.x + anchor.width / 2;
  const left = Math.min(Math.max(middle - WIDTH / 2, MARGIN), window.width - WIDTH - MARGIN);
  return (
    <ScreenModal transparent visible statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      {/* Closes wherever it is pressed, and for screen readers by its button alone. */}
      <Pressable accessible={false} tabIndex={-1} className="flex-1" onPress={onClose}>
        <View
          className="absolute min-h-[90px] justify-center gap-200 rounded-[8px] bg-surface-primary px-200 py-200"
          style={[shadow, { width: WIDTH, left, bottom: window.height - anchor.y + MARGIN }]}
        >
          <View className="flex-row items-center justify-between gap-200">
            <TextH6SemiBold className="shrink text-grey-900">{title}</TextH6SemiBold>
            <TouchableOpacity role="button" aria-label={t('common:close')} onPress={onClose}>
              <BaseIcon name="Close" style={{ fontSize: 12, color: colors['grey-500'] }} />
            </TouchableOpacity>
          </View>
          <TextPCaption className="text-grey-500">{description}</TextPCaption>
          <View
            className="absolute -bottom-[5px] size-[10px] rotate-45 bg-surface-primary"
            style={{ left: middle - left - 5 }}
          />
        </View>
      </Pressable>
    </ScreenModal>
  );
};
