import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AlertText } from '@/mobile-ui-library/AlertText';
import type { ImageSource } from '@/mobile-ui-library/images/useImageSource';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { VideoSurface } from '@/platform/VideoSurface';
import { t } from '@/translations/i18n';
import { formatTime } from './formatTime';
import { useVideoPlayer } from './useVideoPlayer';
import { VideoControls } from './VideoControls';
import { VideoStartButton } from './VideoStartButton';
import { VideoThumbnail } from './VideoThumbnail';

const HEIGHT = 250;

type Props = {
  video: { uri: string };
  thumbnail?: ImageSource;
  /** Played instead when `video` fails. */
  fallbackUrl?: string;
  isVisible?: boolean;
};

/** One of our own films, with its controls. */
export const VideoPlayer = ({ video, thumbnail, fallbackUrl, isVisible = true }: Props) => {
  const { width } = useWindowDimensions();
  const [size, setSize] = useState({ width, height: HEIGHT });
  const { state, surface, seek, pressPlay, pressFullscreen, surfaceEvents } = useVideoPlayer({
    url: video.uri,
    fallbackUrl,
    isVisible,
  });
  const { isStarted, isPlaying, isFullscreen, isBuffering, hasFailed, progress, duration, source } = state;

  const preview = thumbnail ? (
    <VideoThumbnail thumbnail={thumbnail} sizeStyles={size} onStartPress={pressPlay} />
  ) : (
    <VideoStartButton onPress={pressPlay} />
  );
  return (
    <View
      className="items-center justify-center bg-black"
      style={{ width, height: HEIGHT }}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {isStarted && (!hasFailed || isFullscreen) ? (
        <>
          <VideoSurface
            ref={surface}
            uri={source}
            isPlaying={isPlaying}
            hasControls={isFullscreen}
            style={StyleSheet.absoluteFill}
            {...surfaceEvents}
          />
          {isBuffering && (
            <View pointerEvents="none" className="absolute inset-0 items-center justify-center bg-black-40">
              <Spinner size="large" colorClassName="accent-white" />
            </View>
          )}
          {!isFullscreen && (
            <VideoControls
              duration={duration}
              progress={progress}
              timeText={`${formatTime(progress)} / ${formatTime(duration)}`}
              isPlaying={isPlaying}
              handleSeek={seek}
              onPressPlayPause={pressPlay}
              onPressFullscreen={pressFullscreen}
            />
          )}
        </>
      ) : (
        preview
      )}
      {hasFailed && (
        <View pointerEvents="none" className="absolute inset-x-0 bottom-0 bg-black-60 p-200">
          <AlertText className="text-center text-white" text={t('common:unknownErrorMobile')} />
        </View>
      )}
    </View>
  );
};
