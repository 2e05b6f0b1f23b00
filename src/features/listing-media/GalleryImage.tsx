/*
 * Draws a picture with pinch, drag and double tap recognised side by side, all writing to the same
 * shared values for zoom and offset. Pinch and drag first store where they begin in `start` and
 * work out each update from there. The parent owns `isInteracting`: pinch and double tap set it
 * through scheduleOnRN, and it comes back as a prop that enables the drag and changes how browsers
 * treat touches.
 */
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import type { ImageSource } from '@/mobile-ui-library/images/useImageSource';
import { MotherImageBadge } from './badges/MotherImageBadge';

const MAX_ZOOM = 2;

type Size = { width: number; height: number };
type Props = {
  mediaSize: Size;
  source: ImageSource;
  /** A smaller copy that is there already. */
  preview?: string | null;
  isInteracting: boolean;
  setIsInteracting: (isInteracting: boolean) => void;
  showBadge?: boolean;
};

/**
 * Keeps a value between -limit and limit, so limit must not be negative. With a limit of 0 the
 * result is 0.
 */
const clamp = (value: number, limit: number) => {
  'worklet';
  return Math.min(limit, Math.max(-limit, value));
};

/** A picture to look at closely: two fingers or a double tap enlarge it, one finger then moves it. */
export const GalleryImage = ({
  mediaSize,
  source,
  preview,
  isInteracting,
  setIsInteracting,
  showBadge,
}: Props) => {
  const { width, height } = mediaSize;
  const { top } = useSafeAreaInsets();
  const zoom = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const hasTwoFingers = useSharedValue(false);
  const start = useSharedValue({ zoom: 1, x: 0, y: 0 });

  const remember = () => {
    'worklet';
    start.set({ zoom: zoom.get(), x: x.get(), y: y.get() });
  };
  /** No further than the picture's own edge. */
  const moveTo = (nextX: number, nextY: number) => {
    'worklet';
    // The picture grows from its centre, so half of the added width hangs over on each side. With
    // width 390 and zoom 2 the limit is 390 * 1 / 2 = 195; at zoom 1 it is 0 and the picture stays
    // in place.
    x.set(clamp(nextX, (width * (zoom.get() - 1)) / 2));
    y.set(clamp(nextY, (height * (zoom.get() - 1)) / 2));
  };

  const pinch = Gesture.Pinch()
    .onTouchesDown(({ numberOfTouches }) => {
      if (numberOfTouches < 2) return;
      // Before the fingers part: the gallery would take their way for a swipe.
      hasTwoFingers.set(true);
      scheduleOnRN(setIsInteracting, true);
    })
    .onStart(remember)
    .onUpdate(({ scale }) => {
      // `scale` counts from the start of this pinch, so it multiplies the remembered zoom. From
      // 1.5, a scale of 1.2 gives 1.8, while 1.6 would give 2.4 and is held at 2.
      zoom.set(Math.min(MAX_ZOOM, Math.max(1, start.get().zoom * scale)));
      // Same offset, clamped anew: as the picture shrinks, its limits draw in.
      moveTo(x.get(), y.get());
    })
    .onFinalize(() => {
      // Touches that never had a second finger end here too, and they must leave the flag alone.
      if (!hasTwoFingers.get()) return;
      hasTwoFingers.set(false);
      scheduleOnRN(setIsInteracting, zoom.get() !== 1);
    });

  const drag = Gesture.Pan()
    // At its own size a picture leaves the finger to the gallery.
    .enabled(isInteracting)
    .onStart(remember)
    .onUpdate(({ translationX, translationY }) =>
      moveTo(start.get().x + translationX, start.get().y + translationY),
    );

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((_event, isDone) => {
      if (!isDone) return;
      // Any enlargement counts, so a double tap at 1.4 goes back to 1 and not on to 2.
      const next = zoom.get() === 1 ? MAX_ZOOM : 1;
      zoom.set(withTiming(next));
      x.set(withTiming(0));
      y.set(withTiming(0));
      // Compares `next`, because the animation has only just begun and `zoom` doesn't hold its
      // final value yet.
      scheduleOnRN(setIsInteracting, next !== 1);
    });

  // Moving comes before scaling in the list, so the offsets are screen distances and the picture
  // keeps up with the finger at any zoom.
  const look = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: zoom.get() }],
  }));

  return (
    <View>
      <GestureDetector
        gesture={Gesture.Simultaneous(pinch, drag, doubleTap)}
        touchAction={isInteracting ? 'none' : 'pan-x'}
      >
        <Animated.View style={[mediaSize, look]}>
          {/* Browsers would take a drag for one of the picture itself. */}
          <View pointerEvents="none">
            <BaseImage
              source={source}
              placeholder={preview ? { uri: preview } : undefined}
              placeholderContentFit="contain"
              contentFit="contain"
              style={mediaSize}
            />
          </View>
        </Animated.View>
      </GestureDetector>
      {showBadge && <MotherImageBadge position={{ top: top + 35, left: 15 }} />}
    </View>
  );
};
