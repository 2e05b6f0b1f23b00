import { useNavigation } from '@react-navigation/native';
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { VIDEO_CALL_TOOLTIP_SEEN_KEY } from '../chatStorageKeys';
import { CallTooltipPopover, type Place } from './CallTooltipPopover';

type Props = {
  children: ReactNode;
  buttonSize: number;
  onCallPress: () => void;
  canShowVideoCallTooltip: boolean;
};

/** A store that can't be read counts as one that has seen it: the next drawing asks again. */
const wasSeen = () => keyValueStore.getItem(VIDEO_CALL_TOOLTIP_SEEN_KEY).then(Boolean, () => true);

/** Tells once, on each device, that one can call from here. */
export const StreamChatCallButtonTooltip = ({
  children,
  buttonSize,
  onCallPress,
  canShowVideoCallTooltip,
}: Props) => {
  const navigation = useNavigation();
  const holder = useRef<ComponentRef<typeof View>>(null);
  const [place, setPlace] = useState<Place>();

  const check = async () => {
    if (!canShowVideoCallTooltip || !navigation.isFocused() || (await wasSeen())) return;
    holder.current?.measureInWindow((x, y) => setPlace({ x, y }));
  };
  const close = async () => {
    await keyValueStore.setItem(VIDEO_CALL_TOOLTIP_SEEN_KEY, 'true').catch(() => {
      // It shows once more then.
    });
    setPlace(undefined);
  };

  return (
    <View ref={holder} collapsable={false} testID="tooltip-container" onLayout={check}>
      {children}
      {place && (
        <CallTooltipPopover
          place={place}
          buttonSize={buttonSize}
          onCall={() => {
            onCallPress();
            close();
          }}
          onClose={close}
        >
          {children}
        </CallTooltipPopover>
      )}
    </View>
  );
};
