import { View } from 'react-native';
import { VideoType } from '@/shared-common/enums/VideoType';
import { GalleryImage } from './GalleryImage';
import type { GalleryItem } from './GalleryItem';
import { GalleryVideo } from './GalleryVideo';
import { WebViewVideoPlayer } from './WebViewVideoPlayer';

type Props = {
  item: GalleryItem;
  itemIndex: number;
  activeIndex: number;
  mediaSize: { width: number; height: number };
  isInteracting: boolean;
  setIsInteracting: (isInteracting: boolean) => void;
};

export const FullscreenGalleryCarouselItem = ({ item, itemIndex, activeIndex, ...zoom }: Props) => {
  const { type, id, uri, thumbUri, fallbackUrl, fallback, showBadge } = item;
  if (type === 'image') return <GalleryImage {...zoom} source={{ uri, fallback }} showBadge={showBadge} />;
  return (
    <View className="justify-center" style={zoom.mediaSize}>
      {type === VideoType.Mp4 ? (
        <GalleryVideo
          uri={uri}
          thumbUri={thumbUri}
          fallbackUrl={fallbackUrl}
          isVisible={itemIndex === activeIndex}
        />
      ) : (
        <WebViewVideoPlayer uri={uri} id={id} type={type} />
      )}
    </View>
  );
};
