import { useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollViewProps,
} from 'react-native';

/** From here on the end counts as reached. */
const REACH = 60;

/** For a `ScrollView`: tells when its end comes into sight, and whenever it still is after something was added. */
export const useEndInSight = (onEndInSight: () => void): ScrollViewProps => {
  const sizes = useRef({ window: 0, content: 0, offset: 0 });
  const measure = (changed: Partial<typeof sizes.current>) => {
    sizes.current = { ...sizes.current, ...changed };
    const { window, content, offset } = sizes.current;
    if (window && content && window + offset >= content - REACH) onEndInSight();
  };
  const rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    measure({ offset: nativeEvent.contentOffset.y });
  return {
    onLayout: ({ nativeEvent }) => measure({ window: nativeEvent.layout.height }),
    onContentSizeChange: (_width, content) => measure({ content }),
    // A browser doesn't tell when a drag or a fling has ended.
    ...(Platform.OS === 'web'
      ? { onScroll: rest, scrollEventThrottle: 100 }
      : { onScrollEndDrag: rest, onMomentumScrollEnd: rest }),
  };
};
