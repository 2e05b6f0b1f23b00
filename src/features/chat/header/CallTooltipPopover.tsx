import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ScreenModal } from '@/mobile-ui-library/base/ScreenModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { t } from '@/translations/i18n';

export type Place = { x: number; y: number };

type Props = {
  /** Where the button stands that this is about. */
  place: Place;
  buttonSize: number;
  onCall: () => void;
  onClose: () => void;
  /** That button, drawn again above the veil. */
  children: ReactNode;
};

const WIDTH = 223;
const MARGIN = 8;
const RING = 4;

export const CallTooltipPopover = ({ place, buttonSize, onCall, onClose, children }: Props) => {
  const { width } = useWindowDimensions();
  const middle = place.x + buttonSize / 2;
  const left = Math.min(Math.max(middle - WIDTH / 2, MARGIN), width - WIDTH - MARGIN);
  const ring = buttonSize + 2 * RING;
  return (
    <ScreenModal transparent visible statusBarTranslucent animationType="fade">
      <View className="flex-1 bg-black-40">
        <View
          pointerEvents="none"
          aria-hidden
          className="absolute items-center justify-center rounded-full bg-white"
          style={{ left: place.x - RING, top: place.y - RING, width: ring, height: ring }}
        >
          {children}
        </View>
        <View
          aria-modal
          role="dialog"
          aria-label={t('videoCall:callTooltip.title')}
          className="absolute gap-200 rounded-[8px] bg-surface-primary p-300"
          style={{ width: WIDTH, left, top: place.y + ring + MARGIN }}
        >
          <View
            className="absolute -top-[5px] size-[10px] rotate-45 bg-surface-primary"
            style={{ left: middle - left - 5 }}
          />
          <TextH6SemiBold>{t('videoCall:callTooltip.title')}</TextH6SemiBold>
          <TextPCaption className="text-content-secondary">
            {t('videoCall:callTooltip.description')}
          </TextPCaption>
          <Button
            icon={({ color, size }) => <BaseIcon name="Video" style={{ color, fontSize: size }} />}
            onPress={onCall}
          >
            {t('videoCall:callTooltip.ctaButton')}
          </Button>
          <Button variant="ghost-primary" testID="maybe-later-check-call-button" onPress={onClose}>
            {t('videoCall:callTooltip.maybeLater')}
          </Button>
        </View>
      </View>
    </ScreenModal>
  );
};
