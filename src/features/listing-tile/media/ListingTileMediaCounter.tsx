import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import { getListingsSearchTileCounters } from '@/shared-frontend/listings/getListingsSearchTileCounters';

type Props = { imagesCount?: number | null; videosCount?: number | null };

/** How much more there is to see. */
export const ListingTileMediaCounter = ({ imagesCount, videosCount }: Props) => {
  const counters = getListingsSearchTileCounters(imagesCount, videosCount);
  if (!counters.length) return null;
  return (
    <View
      // Bare numbers say nothing to a screen reader.
      aria-hidden
      pointerEvents="none"
      className="absolute right-200 bottom-200 z-10 h-[24px] flex-row items-center gap-200 rounded-[4px] bg-surface-invert px-200"
    >
      {counters.map(({ count, icon }) => (
        <View key={icon} className="flex-row items-center gap-100">
          <BaseIcon name={icon} style={{ fontSize: 16, color: colors['color-content-invert'] }} />
          <TextPCaptionSemiBold className="text-content-invert">{count}</TextPCaptionSemiBold>
        </View>
      ))}
    </View>
  );
};
