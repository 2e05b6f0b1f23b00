import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import {
  type ComponentProps,
  type ComponentRef,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import type { VideoSurfaceProps } from './VideoSurfaceProps';

// The kit's types for browsers, with which this file is checked too, lack the view's functions.
type View = ComponentRef<typeof VideoView> & { enterFullscreen: () => Promise<void> };
type ViewPlayer = ComponentProps<typeof VideoView>['player'];

const setProgressInterval = (player: VideoPlayer, seconds: number) => {
  player.timeUpdateEventInterval = seconds;
};

const seek = (player: VideoPlayer, seconds: number) => {
  player.currentTime = seconds;
};

export const VideoSurface = ({
  uri,
  isPlaying,
  isMuted = false,
  loop = false,
  hasControls = false,
  contentFit = 'contain',
  progressInterval = 0.25,
  onLoad,
  onProgress,
  onBuffer,
  onEnd,
  onError,
  onFullscreenEnter,
  onFullscreenExit,
  style,
  ref,
}: VideoSurfaceProps) => {
  const view = useRef<View>(null);
  // The hook makes a new player for a new address; the one that shows is to go on.
  const [firstUri] = useState(uri);
  const shownUri = useRef(uri);
  const player = useVideoPlayer(firstUri, (made) => {
    made.muted = isMuted;
    made.loop = loop;
    made.audioMixingMode = isMuted ? 'mixWithOthers' : 'auto';
  });

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.(duration));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));
  useEventListener(player, 'playToEnd', () => {
    // Else it would begin again as soon as it is wound back.
    if (!loop) player.pause();
    onEnd?.();
  });
  useEventListener(player, 'statusChange', ({ status, error }) => {
    onBuffer?.(status === 'loading');
    if (status === 'error') onError?.(error?.message ?? 'Unknown player error');
  });

  useEffect(() => setProgressInterval(player, progressInterval), [player, progressInterval]);

  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);

  useEffect(() => {
    if (shownUri.current === uri) return;
    shownUri.current = uri;
    player.replaceAsync(uri).catch(() => {
      // The player tells about it through its status.
    });
  }, [player, uri]);

  useImperativeHandle(ref, () => ({
    seek: (seconds) => seek(player, seconds),
    enterFullscreen: async () => view.current?.enterFullscreen(),
  }));

  return (
    <VideoView
      ref={view}
      player={player as ViewPlayer}
      nativeControls={hasControls}
      contentFit={contentFit}
      // The other kind of surface ignores round corners, opacity and what slides over it.
      surfaceType="textureView"
      fullscreenOptions={{ enable: true, orientation: 'default' }}
      onFullscreenEnter={onFullscreenEnter}
      onFullscreenExit={() => {
        // Paused there by the system's own button, of which nobody else knows.
        if (isPlaying) player.play();
        onFullscreenExit?.();
      }}
      style={style}
    />
  );
};
