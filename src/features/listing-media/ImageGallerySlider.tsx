/*
 * Shows media as a slider with controls laid over it, and opens a fullscreen gallery on a tap. The
 * exported component settles the empty case and the width, and Slider holds the state. The active
 * index follows the carousel and feeds the controls; a tap copies it as the place where fullscreen
 * starts. Both galleries share the carousel ref, through which fullscreen moves the slider along.
 */
import {
  type ComponentProps,
  lazy,
  type ReactNode,
  Suspense,
  useDeferredValue,
  useRef,
  useState,
} from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Carousel, type CarouselRef } from '@/mobile-ui-library/carousel/Carousel';
import type { SellerStanding } from '@/shared-frontend/users/sellerStanding';
import type { GalleryItem } from './GalleryItem';
import { ImageSlide } from './slider/ImageSlide';
import { ImageSlidePlaceholder } from './slider/ImageSlidePlaceholder';
import { type SliderControls, SliderOverlay } from './slider/SliderOverlay';

// Zoom and players are of no use before a picture is tapped.
const FullscreenGallery = lazy(async () => ({
  default: (await import('./FullscreenGallery')).FullscreenGallery,
}));

type Props = {
  media: readonly GalleryItem[];
  user?: SellerStanding;
  shouldShowBoost?: boolean;
  shouldShowExpandButton?: boolean;
  /** In place of the slides. They open no fullscreen gallery by themselves. */
  renderItem?: (slide: { item: GalleryItem; index: number }) => ReactNode;
  renderControls?: (controls: SliderControls) => ReactNode;
  onSnapToItem?: (index: number) => void;
  scrollEnabled?: boolean;
  loop?: boolean;
  /** The window's, unless the gallery stands in something narrower. */
  width?: number;
};

/** The slides beside the first one are drawn after its first frame. */
const GallerySlide = ({ isFirst, ...slide }: ComponentProps<typeof ImageSlide> & { isFirst: boolean }) =>
  useDeferredValue(true, isFirst) && <ImageSlide {...slide} />;

/** Pictures and films to swipe through. A tap shows them in fullscreen. */
export const ImageGallerySlider = ({ media, width, ...props }: Props) => {
  const window = useWindowDimensions();
  // Slider is mounted only while there is media, so its indexes start afresh once an empty list
  // fills. The window hook stands above this return because hooks must run in the same order at
  // each render.
  if (media.length === 0) return <ImageSlidePlaceholder />;
  return <Slider {...props} media={media} width={width ?? window.width} />;
};

const Slider = ({
  media,
  renderItem,
  onSnapToItem,
  scrollEnabled,
  loop,
  width,
  shouldShowExpandButton = true,
  ...overlay
}: Props & { width: number }) => {
  const carousel = useRef<CarouselRef>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  // Undefined until the first tap, which keeps the lazy gallery from being loaded. It keeps its
  // value after closing, so the gallery stays mounted and `isFullscreen` alone hides it.
  const [fullscreenIndex, setFullscreenIndex] = useState<number>();
  const [isFullscreen, setIsFullscreen] = useState(false);

  const openFullscreen = () => {
    // A copy, since `activeIndex` can change while fullscreen moves the slider. Opened at 2, the
    // gallery keeps 2 as its start even when the slider has gone on to 4.
    setFullscreenIndex(activeIndex);
    setIsFullscreen(true);
  };
  // Default for both looping and scrolling: on from two items, off with one. A caller's explicit
  // false wins, because `??` replaces only null and undefined.
  const hasMultipleItems = media.length > 1;

  // A picture with a missing or empty thumbnail falls back to its full `uri`. A film gets an empty
  // string instead, since its `uri` is no picture. Only the original of slide 0 is drawn at once;
  // a copy of it waits like the other slides.
  return (
    <View>
      <Carousel
        ref={carousel}
        data={media}
        itemSize={width}
        loop={loop ?? hasMultipleItems}
        scrollEnabled={scrollEnabled ?? hasMultipleItems}
        onSnapToItem={(index) => {
          setActiveIndex(index);
          onSnapToItem?.(index);
        }}
        renderItem={
          renderItem ??
          (({ item, index, isCopy }) => (
            <GallerySlide
              isFirst={index === 0 && !isCopy}
              type={item.type}
              thumbUri={item.thumbUri || (item.type === 'image' ? item.uri : '')}
              previewUri={item.previewUri}
              fallbackUri={item.fallback}
              showBadge={item.showBadge}
              onMediaPress={openFullscreen}
            />
          ))
        }
      />
      <SliderOverlay
        activeIndex={activeIndex}
        imagesCount={media.length}
        hasMultipleItems={hasMultipleItems}
        snapToPreviousImage={() => carousel.current?.prev()}
        snapToNextImage={() => carousel.current?.next()}
        onMediaPress={openFullscreen}
        shouldShowExpandButton={shouldShowExpandButton}
        {...overlay}
      />
      {fullscreenIndex !== undefined && (
        <Suspense fallback={null}>
          <FullscreenGallery
            visible={isFullscreen}
            media={media}
            initialIndex={fullscreenIndex}
            onClose={() => setIsFullscreen(false)}
            sliderCarouselRef={carousel}
          />
        </Suspense>
      )}
    </View>
  );
};
