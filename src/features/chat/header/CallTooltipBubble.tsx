import { useWindowDimensions, View } from 'react-native';
import { ScreenModal } from '@/mobile-ui-library/base/ScreenModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors, theme } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';

export type Anchor = { x: number; y: number; size: number };
type Props = { anchor: Anchor; onCall: () => void; onClose: () => void };

const WIDTH = 223;
const MARGIN = 8;
/** How far the white disc stands out around the button. */
const RIM = 4;
const ARROW = 12;

/** Lights up the video button. Stays until one of its buttons is pressed: a tap beside it counts for nothing. */
export const CallTooltipBubble = ({ anchor: { x, y, size }, onCall, onClose }: Props) => {
  const middle = x + size / 2;
  const left = Math.min(middle - WIDTH / 2, useWindowDimensions().width - WIDTH - MARGIN);
  const top = y + size + RIM + ARROW;
  return (
    <ScreenModal transparent visible statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <View className="flex-1 bg-black-40">
        <View
          aria-hidden
          className="absolute items-center justify-center rounded-full bg-white"
          style={{ left: x - RIM, top: y - RIM, width: size + 2 * RIM, height: size + 2 * RIM }}
        >
          <BaseIcon name="Video" style={{ fontSize: 24, color: colors['color-action-primary'] }} />
        </View>
        <View
          className="absolute gap-200 rounded-[8px] bg-surface-primary p-300"
          style={[theme.baseShadow, { width: WIDTH, left, top }]}
        >
          <View
            className="absolute rotate-45 bg-surface-primary"
            style={{ width: ARROW, height: ARROW, top: -ARROW / 2, left: middle - left - ARROW / 2 }}
          />
          <TextH5SemiBold role="heading">{t('videoCall:callTooltip.title')}</TextH5SemiBold>
          <TextPStandard className="text-content-secondary">
            {t('videoCall:callTooltip.description')}
          </TextPStandard>
          <Button
            size="small"
            icon={<BaseIcon name="Video" style={{ fontSize: 20, color: colors.white }} />}
            onPress={onCall}
          >
            {t('videoCall:callTooltip.ctaButton')}
          </Button>
          <Button
            size="small"
            variant="ghost-primary"
            testID="maybe-later-check-call-button"
            onPress={onClose}
          >
            {t('videoCall:callTooltip.maybeLater')}
          </Button>
        </View>
      </View>
    </ScreenModal>
  );
};
