import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { formatGalleryMedia, type GalleryVideoRecord } from '@/features/listing-media/formatGalleryMedia';
import { ImageGallerySlider } from '@/features/listing-media/ImageGallerySlider';
import { SliderArrows } from '@/features/listing-media/SliderArrows';
import { VideoType } from '@/shared-common/enums/VideoType';
import type { ListingCard } from '../ListingCard';
import { ListingTileImage } from './ListingTileImage';
import { ListingTileMediaCounter } from './ListingTileMediaCounter';
import { ListingTileVideo } from './ListingTileVideo';

type Props = {
  images: NonNullable<ListingCard['images']>;
  videos?: ListingCard['videos'];
  onFetchMoreImages: () => void;
  /** The listing's own numbers, which may be above what is loaded. */
  totalImagesCount: number;
  videosCount?: number | null;
  onPress: () => void;
  /** The film that the list chose for this card comes before the pictures. */
  showVideosAsFirst?: boolean;
  firstVideoIndex?: number;
  isOutOfViewport: boolean;
  isAutoPlayDisabledByDeviceSettings: boolean;
  onVideoStart?: () => void;
};

const CARD_MARGINS = 32;
const arrow = { width: 40, height: 40 };
const arrowIcon = { fontSize: 24 };

const toSlide = ({ url, type, thumbs }: GalleryVideoRecord) => ({
  type: Object.values(VideoType).find((known) => known === type) ?? VideoType.Mp4,
  uri: url ?? '',
  thumbUri: thumbs,
});

/** A card's pictures to swipe through, after the film that plays by itself. */
export const ListingTileMediaGallery = ({
  images,
  videos,
  onFetchMoreImages,
  totalImagesCount,
  videosCount,
  onPress,
  showVideosAsFirst = false,
  firstVideoIndex = 0,
  isOutOfViewport,
  isAutoPlayDisabledByDeviceSettings,
  onVideoStart,
}: Props) => {
  const { width } = useWindowDimensions();
  const [activeVideoIndex, setActiveVideoIndex] = useState<number>();
  const film = showVideosAsFirst ? (videos?.[firstVideoIndex] ?? videos?.[0]) : undefined;
  const entries = [
    ...(film ? [{ video: film }] : []),
    ...images.map((image) => ({ image, video: undefined })),
  ];

  const drawEntry = (index: number) => {
    const entry = entries[index % entries.length];
    if (!entry) return null;
    if (!entry.video) return <ListingTileImage image={entry.image} onPress={onPress} />;
    return (
      <ListingTileVideo
        video={entry.video}
        autoPlayEnabled={(showVideosAsFirst && index === 0) || index === activeVideoIndex}
        isOutOfViewport={isOutOfViewport}
        isAutoPlayDisabledByDeviceSettings={isAutoPlayDisabledByDeviceSettings}
        onStart={onVideoStart}
        onPress={() => (index === activeVideoIndex ? onPress() : setActiveVideoIndex(index))}
      />
    );
  };

  const loadFurther = (index: number) => {
    const isAtLastLoaded = index - (film ? 1 : 0) === images.length - 1;
    if (isAtLastLoaded && totalImagesCount > images.length) onFetchMoreImages();
  };

  if (entries.length < 2) return drawEntry(0);
  return (
    <ImageGallerySlider
      key={String(showVideosAsFirst)}
      media={[...(film ? [toSlide(film)] : []), ...formatGalleryMedia(images)]}
      width={width - CARD_MARGINS}
      loop={false}
      scrollEnabled
      shouldShowExpandButton={false}
      renderItem={({ index }) => drawEntry(index)}
      onSnapToItem={loadFurther}
      renderControls={({ activeIndex, ...controls }) => (
        <>
          <ListingTileMediaCounter imagesCount={totalImagesCount} videosCount={videosCount} />
          <SliderArrows
            {...controls}
            showLeftArrow={activeIndex > 0}
            showRightArrow={activeIndex < entries.length - 1}
            buttonStyle={arrow}
            iconStyle={arrowIcon}
          />
        </>
      )}
    />
  );
};
