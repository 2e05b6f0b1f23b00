import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type GalleryVideoRecord, makeVideoThumbUrl } from '@/features/listing-media/formatGalleryMedia';
import { MediaGlyph } from '@/features/listing-media/MediaGlyph';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { makeVideoUrl } from '@/mobile-ui-library/images/imageUrls';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { VideoSurface } from '@/platform/VideoSurface';
import { t } from '@/translations/i18n';

type Props = {
  video: GalleryVideoRecord;
  onPress: () => void;
  autoPlayEnabled?: boolean;
  isOutOfViewport?: boolean;
  isAutoPlayDisabledByDeviceSettings: boolean;
  onStart?: () => void;
};

/** The film under its preview, which stays until there is a first frame. */
const Film = ({ uri, poster, isPlaying }: { uri: string; poster: string; isPlaying: boolean }) => {
  const [isReady, setIsReady] = useState(false);
  return (
    <>
      <VideoSurface
        uri={uri}
        isPlaying={isPlaying}
        isMuted
        loop
        contentFit="cover"
        progressInterval={isReady ? 0.25 : 0.05}
        onLoad={() => setIsReady(true)}
        onProgress={(currentTime) => {
          if (currentTime > 0) setIsReady(true);
        }}
        style={[styles.fill, { opacity: isReady ? 1 : 0 }]}
      />
      {!isReady && <Poster uri={poster} />}
    </>
  );
};

const Poster = ({ uri }: { uri: string }) =>
  uri ? <BaseImage contentFit="cover" source={{ uri }} style={styles.fill} isVideoThumbnail /> : null;

/** A film on a card: silent, over and over, and only while its card is the one looked at. It waits under other screens. */
export const ListingTileVideo = ({
  video,
  onPress,
  autoPlayEnabled = false,
  isOutOfViewport = false,
  isAutoPlayDisabledByDeviceSettings,
  onStart,
}: Props) => {
  const isScreenFocused = useIsFocused();
  const [isStarted, setIsStarted] = useState(false);
  const [wasOutOfViewport, setWasOutOfViewport] = useState(isOutOfViewport);
  if (wasOutOfViewport !== isOutOfViewport) {
    setWasOutOfViewport(isOutOfViewport);
    if (isOutOfViewport) setIsStarted(false);
  }
  const mayAutoPlay = autoPlayEnabled && !isAutoPlayDisabledByDeviceSettings;
  const poster = makeVideoThumbUrl(video.thumbs) ?? '';

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} className="aspect-4/3 w-full">
      {isOutOfViewport && !isStarted ? (
        <Poster uri={poster} />
      ) : (
        <Film
          uri={makeVideoUrl(video.url ?? '')}
          poster={poster}
          isPlaying={isScreenFocused && (isStarted || (mayAutoPlay && !isOutOfViewport))}
        />
      )}
      {!mayAutoPlay && !isStarted && (
        <View pointerEvents="box-none" className="absolute inset-0 items-center justify-center">
          <TouchableOpacity
            role="button"
            aria-label={t('common:videoPlayer.play')}
            onPress={() => {
              setIsStarted(true);
              onStart?.();
            }}
            className="size-[40px] items-center justify-center rounded-full bg-black-60"
          >
            <MediaGlyph name="play" size={36} />
          </TouchableOpacity>
        </View>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } });
