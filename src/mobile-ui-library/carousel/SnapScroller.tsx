import type { ReactNode, Ref } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
} from 'react-native';

type Props = {
  ref: Ref<ScrollView>;
  width: number;
  itemSize: number;
  firstOffset: number;
  scrollEnabled: boolean;
  /** Follows the finger. */
  offset: Animated.Value;
  onMove: (x: number) => void;
  onRest: (x: number) => void;
  children: ReactNode;
};

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const isBrowser = Platform.OS === 'web';

/** The system's own scrolling, one slide at a time. */
export const SnapScroller = ({
  width,
  itemSize,
  firstOffset,
  offset,
  onMove,
  onRest,
  children,
  ...props
}: Props) => {
  const follow = ({ nativeEvent }: ScrollEvent) => {
    const { x } = nativeEvent.contentOffset;
    // Browsers don't tell when they have come to rest.
    const isAtSlide = Math.abs(x - Math.round(x / itemSize) * itemSize) <= 1;
    if (isBrowser && isAtSlide) onRest(x);
    else onMove(x);
  };
  return (
    <Animated.ScrollView
      {...props}
      horizontal
      pagingEnabled
      snapToInterval={itemSize}
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: firstOffset, y: 0 }}
      contentContainerStyle={{ paddingRight: width - itemSize }}
      style={{ width, flexGrow: 0 }}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: !isBrowser,
        listener: follow,
      })}
      onMomentumScrollEnd={({ nativeEvent }: ScrollEvent) => onRest(nativeEvent.contentOffset.x)}
    >
      {children}
    </Animated.ScrollView>
  );
};
