import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { measureOnPage } from '@/mobile-ui-library/measureOnPage';
import { keyValueStore } from '@/platform/keyValueStore';
import { VIDEO_CALL_TOOLTIP_SEEN_KEY } from '../chatStorageKeys';
import { type Anchor, CallTooltipBubble } from './CallTooltipBubble';

type Props = {
  children: ReactNode;
  buttonSize: number;
  onCallPress: () => void;
  canShowVideoCallTooltip: boolean;
};

/** Tells once on each phone what the button is for. */
export const StreamChatCallButtonTooltip = ({
  children,
  buttonSize,
  onCallPress,
  canShowVideoCallTooltip,
}: Props) => {
  const isFocused = useIsFocused();
  const button = useRef<ComponentRef<typeof View>>(null);
  const [anchor, setAnchor] = useState<Anchor>();

  const showUnlessSeen = async () => {
    if (!isFocused || !canShowVideoCallTooltip) return;
    // Unknown counts as seen: the next drawing asks again.
    const seen = await keyValueStore.getItem(VIDEO_CALL_TOOLTIP_SEEN_KEY).catch(() => 'unknown');
    if (!seen) measureOnPage(button.current, ({ x, y }) => setAnchor({ x, y, size: buttonSize }));
  };
  const close = async () => {
    await keyValueStore.setItem(VIDEO_CALL_TOOLTIP_SEEN_KEY, 'true').catch(() => {});
    setAnchor(undefined);
  };
  const call = () => {
    onCallPress();
    close();
  };

  return (
    <View ref={button} collapsable={false} testID="tooltip-container" onLayout={showUnlessSeen}>
      {children}
      {anchor && <CallTooltipBubble anchor={anchor} onCall={call} onClose={close} />}
    </View>
  );
};
