/*
 * Shows a gallery's media in a modal, one item to a page, and keeps the slider behind it on the
 * same item. The outer component owns just the modal, while Pages holds the index on screen and
 * whether a picture is being enlarged. A snap updates the index and moves the slider, and the
 * index decides which film may play. The items report enlarging back up, and while it lasts the
 * carousel doesn't scroll and a dark backdrop lies behind it.
 */
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenModal } from '@/mobile-ui-library/base/ScreenModal';
import { Button } from '@/mobile-ui-library/button/Button';
import { Carousel, type CarouselRef } from '@/mobile-ui-library/carousel/Carousel';
import { useMediaSize } from '@/mobile-ui-library/useMediaSize';
import { useReducedMotion } from '@/mobile-ui-library/useReducedMotion';
import { t } from '@/translations/i18n';
import { FullscreenGalleryCarouselItem } from './FullscreenGalleryCarouselItem';
import type { GalleryItem } from './GalleryItem';

type PagesProps = {
  media: readonly GalleryItem[];
  onClose: () => void;
  /**
   * Start value of the active index, 0 when left out. A later change of this prop doesn't move
   * that index.
   */
  initialIndex?: number;
  /** Moves along, so that it shows the last picture seen here. */
  sliderCarouselRef?: RefObject<CarouselRef | null>;
};

export const FullscreenGallery = ({ visible, ...pages }: PagesProps & { visible: boolean }) => {
  const isMotionReduced = useReducedMotion();
  return (
    <ScreenModal
      visible={visible}
      animationType={isMotionReduced ? 'fade' : 'slide'}
      statusBarTranslucent
      onRequestClose={pages.onClose}
    >
      {/* A dialog is a window of its own, and gestures need a root in each. */}
      <GestureHandlerRootView style={{ flex: 1 }}>
        <Pages {...pages} />
      </GestureHandlerRootView>
    </ScreenModal>
  );
};

/** Made anew at each opening: no zoom and no film outlasts it. */
const Pages = ({ media, onClose, initialIndex = 0, sliderCarouselRef }: PagesProps) => {
  const { top } = useSafeAreaInsets();
  const mediaSize = useMediaSize();
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  const [isInteracting, setIsInteracting] = useState(false);

  // The cleanup below is registered once, at mount. As an effect event this still reads the latest
  // index: opened at 0 and swiped to 3, the gallery scrolls the slider to 3 on closing, not to 0.
  const moveSlider = useEffectEvent(() =>
    sliderCarouselRef?.current?.scrollTo({ index: activeIndex, animated: false }),
  );
  // Browsers give the focus back to the picture that was tapped, and scroll to it.
  useEffect(() => () => moveSlider(), []);

  // With more than one item the carousel loops and may draw copies. Leaving copies out of
  // `isOnScreen` keeps a film from playing in two places at once.
  return (
    <View className="flex-1 bg-white">
      {isInteracting && (
        <Animated.View entering={FadeIn.duration(250)} className="absolute inset-0 bg-grey-700" />
      )}
      <Carousel
        data={media}
        itemSize={mediaSize.width}
        defaultIndex={initialIndex}
        loop={media.length > 1}
        scrollEnabled={!isInteracting}
        onSnapToItem={(index) => {
          setActiveIndex(index);
          sliderCarouselRef?.current?.scrollTo({ index, animated: false });
        }}
        renderItem={({ item, index, isCopy }) => (
          <FullscreenGalleryCarouselItem
            item={item}
            isOnScreen={index === activeIndex && !isCopy}
            mediaSize={mediaSize}
            isInteracting={isInteracting}
            setIsInteracting={setIsInteracting}
          />
        )}
      />
      <Button onPress={onClose} style={{ position: 'absolute', top: top + 15, right: 15 }}>
        {t('common:close')}
      </Button>
    </View>
  );
};
