import {
  Fragment,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, type ScrollView, View } from 'react-native';
import { reducedMotion } from '@/platform/reducedMotion';
import { isWithinReach, makeSlots, restingSlot, slotOf } from './carouselSlots';
import { SnapScroller } from './SnapScroller';
import { useMouseDrag } from './useMouseDrag';

export type CarouselRef = {
  prev: () => void;
  next: () => void;
  scrollTo: (target: { index: number; animated?: boolean }) => void;
};

type Props<TItem> = {
  data: readonly TItem[];
  /** A copy stands in for its item while a carousel goes round, and never stays on screen. */
  renderItem: (slide: { item: TItem; index: number; isCopy: boolean }) => ReactNode;
  itemSize: number;
  /** The carousel's own width, where a slide leaves room for the edge of the next. */
  width?: number;
  loop?: boolean;
  scrollEnabled?: boolean;
  /** Draws the slides beside the active one paler. */
  isDimmed?: boolean;
  defaultIndex?: number;
  /** After every stop at another item. */
  onSnapToItem?: (index: number) => void;
  ref?: Ref<CarouselRef>;
};

/** Slides that snap. The system's own scrolling moves them; only those within a swipe's reach are drawn. */
export const Carousel = <TItem,>({
  data,
  renderItem,
  itemSize,
  width = itemSize,
  loop = false,
  scrollEnabled = true,
  isDimmed = true,
  defaultIndex = 0,
  onSnapToItem,
  ref,
}: Props<TItem>) => {
  const scroller = useRef<ScrollView>(null);
  const [active, setActive] = useState(defaultIndex);
  const [offset] = useState(() => new Animated.Value(slotOf(defaultIndex, loop) * itemSize));
  const snapped = useRef(defaultIndex);
  const target = useRef(slotOf(defaultIndex, loop));
  const slots = makeSlots(data.length, loop);
  const offsets = slots.map((_index, slot) => slot * itemSize);

  const moveTo = (slot: number, animated: boolean) => {
    target.current = slot;
    scroller.current?.scrollTo({ x: slot * itemSize, animated });
  };

  const snapTo = (slot: number) => {
    const rest = restingSlot(slot, data.length, loop);
    if (rest !== slot) moveTo(rest, false);
    target.current = rest;
    const index = slots[rest] ?? 0;
    setActive(index);
    if (index === snapped.current) return;
    snapped.current = index;
    onSnapToItem?.(index);
  };

  /** Only a way that is shown ends with an event. */
  const goTo = (slot: number, animated: boolean) => {
    const isShown = animated && !reducedMotion.current();
    moveTo(slot, isShown);
    if (!isShown) snapTo(slot);
  };

  const step = (direction: 1 | -1) => {
    const from = restingSlot(target.current, data.length, loop);
    if (from !== target.current) moveTo(from, false);
    if (slots[from + direction] !== undefined) goTo(from + direction, true);
  };

  useImperativeHandle(ref, () => ({
    prev: () => step(-1),
    next: () => step(1),
    scrollTo: ({ index, animated = false }) => goTo(slotOf(index, loop), animated),
  }));

  // Browsers know no first offset, and a turned phone has slides of another width.
  const isPlaced = useRef(false);
  useLayoutEffect(() => {
    const x = slotOf(snapped.current, loop) * itemSize;
    // Every slide follows the value: at first it stands there already.
    if (isPlaced.current) offset.setValue(x);
    isPlaced.current = true;
    // At the first slide there is nowhere to go, and a browser would measure the page.
    if (x) scroller.current?.scrollTo({ x, animated: false });
  }, [itemSize, loop, offset]);

  const hasSlides = data.length > 1;
  useMouseDrag(scroller, { itemSize, isEnabled: hasSlides && scrollEnabled });

  if (!hasSlides) {
    return (
      <View style={{ width }}>
        {data.map((item, index) => (
          <Fragment key={index}>{renderItem({ item, index, isCopy: false })}</Fragment>
        ))}
      </View>
    );
  }
  return (
    <SnapScroller
      ref={scroller}
      width={width}
      itemSize={itemSize}
      firstOffset={slotOf(defaultIndex, loop) * itemSize}
      scrollEnabled={scrollEnabled}
      offsets={offsets}
      offset={offset}
      onMove={(x) => setActive(slots[Math.round(x / itemSize)] ?? 0)}
      onRest={(x) => snapTo(Math.round(x / itemSize))}
    >
      {slots.map((index, slot) => {
        const item = data[index];
        const isDrawn = item !== undefined && isWithinReach(index, active, data.length, loop);
        const isCopy = slot !== slotOf(index, loop);
        return (
          <Animated.View
            key={slot}
            aria-hidden={index !== active || isCopy}
            style={{
              width: itemSize,
              opacity: offset.interpolate({
                inputRange: offsets,
                outputRange: slots.map((shown) => (shown === index || !isDimmed ? 1 : 0.5)),
              }),
            }}
          >
            {isDrawn && renderItem({ item, index, isCopy })}
          </Animated.View>
        );
      })}
    </SnapScroller>
  );
};
