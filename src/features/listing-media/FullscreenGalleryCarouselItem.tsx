/*
 * Chooses how one item is shown in fullscreen: a picture in a view that can enlarge it, an MP4
 * film in GalleryVideo, and other types in a web view.
 */
import { View } from 'react-native';
import { VideoType } from '@/shared-common/enums/VideoType';
import { GalleryImage } from './GalleryImage';
import type { GalleryItem } from './GalleryItem';
import { GalleryVideo } from './video/GalleryVideo';
import { WebViewVideoPlayer } from './video/WebViewVideoPlayer';

type Props = {
  item: GalleryItem;
  isOnScreen: boolean;
  mediaSize: { width: number; height: number };
  isInteracting: boolean;
  setIsInteracting: (isInteracting: boolean) => void;
};

export const FullscreenGalleryCarouselItem = ({ item, isOnScreen, ...zoom }: Props) => {
  const { type, id, uri, thumbUri, fallbackUrl, fallback, showBadge } = item;
  if (type === 'image')
    return <GalleryImage {...zoom} source={{ uri, fallback }} preview={thumbUri} showBadge={showBadge} />;
  // An MP4 film stays mounted off screen and learns through `isVisible` whether it is in view. The
  // other players are unmounted as soon as they leave the screen.
  return (
    <View className="justify-center" style={zoom.mediaSize}>
      {type === VideoType.Mp4 ? (
        <GalleryVideo uri={uri} thumbUri={thumbUri} fallbackUrl={fallbackUrl} isVisible={isOnScreen} />
      ) : (
        // These players start by themselves and can't be told to pause.
        isOnScreen && <WebViewVideoPlayer uri={uri} id={id} type={type} />
      )}
    </View>
  );
};
