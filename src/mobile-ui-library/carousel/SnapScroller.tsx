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
  /** Of each slide. */
  offsets: number[];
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
  offsets,
  offset,
  onMove,
  onRest,
  children,
  ...props
}: Props) => {
  // Phones also call it an end when a finger stops the slides on their way.
  const rest = ({ nativeEvent }: ScrollEvent) => {
    const { x } = nativeEvent.contentOffset;
    const isAtSlide = Math.abs(x - Math.round(x / itemSize) * itemSize) <= 1;
    if (isAtSlide) onRest(x);
    else onMove(x);
  };
  const move = ({ nativeEvent }: ScrollEvent) => onMove(nativeEvent.contentOffset.x);
  return (
    <Animated.ScrollView
      {...props}
      horizontal
      pagingEnabled
      // Paging knows the exact width; given places are rounded to whole pixels.
      snapToOffsets={itemSize === width ? undefined : offsets}
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: firstOffset, y: 0 }}
      contentContainerStyle={{ paddingRight: width - itemSize }}
      style={{ width, flexGrow: 0 }}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: !isBrowser,
        // Browsers don't tell when they have come to rest.
        listener: isBrowser ? rest : move,
      })}
      onMomentumScrollEnd={rest}
    >
      {children}
    </Animated.ScrollView>
  );
};
