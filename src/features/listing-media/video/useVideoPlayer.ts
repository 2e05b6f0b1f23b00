import { useEffect, useReducer, useRef } from 'react';
import { appState } from '@/platform/appState';
import type { VideoSurfaceRef } from '@/platform/VideoSurfaceProps';
import { logger } from '@/services/logger/logger';
import { isHlsAddress } from './isHlsAddress';
import { canFallBack, initialState, videoPlayerReducer } from './videoPlayerState';

const PLAYER = { playerType: 'VideoPlayer' };

const describeStart = (url: string, hasFallback: boolean) => {
  if (isHlsAddress(url))
    return { message: 'Video playback started with native HLS', playbackMethod: 'native_hls' };
  return hasFallback
    ? { message: 'Video playback started with MP4 fallback', playbackMethod: 'mp4_fallback' }
    : { message: 'Video playback started with direct MP4', playbackMethod: 'mp4_direct' };
};

/** Fullscreen is refused to a view that isn't drawn yet. */
const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

type Options = { url: string; fallbackUrl?: string; isVisible: boolean };

/** What a film does when it is started, swiped away, left for another app, or can't be played. */
export const useVideoPlayer = ({ url, fallbackUrl, isVisible }: Options) => {
  const [state, dispatch] = useReducer(videoPlayerReducer, url, initialState);
  const surface = useRef<VideoSurfaceRef>(null);
  const wasFullscreenShown = useRef(false);

  useEffect(() => {
    logger.logInfo('Video player initialized', {
      hasHLS: isHlsAddress(url),
      hasFallback: !!fallbackUrl,
      url,
    });
  }, [url, fallbackUrl]);

  useEffect(() => dispatch({ type: isVisible ? 'shown' : 'hidden', by: 'view' }), [isVisible]);

  useEffect(
    () =>
      appState.onChange((next) => {
        if (next === 'background') dispatch({ type: 'hidden', by: 'app' });
        if (next === 'active') dispatch({ type: 'shown', by: 'app' });
      }),
    [],
  );

  const enterFullscreen = async () => {
    await nextFrame();
    const view = surface.current;
    if (!view) return;
    // On Android it is an activity of its own: the app may count as left before the view tells of it.
    dispatch({ type: 'fullscreen', isFullscreen: true });
    await view.enterFullscreen().catch((error: unknown) => {
      dispatch({ type: 'fullscreen', isFullscreen: false });
      throw error;
    });
  };

  const seek = (seconds: number) => {
    surface.current?.seek(seconds);
    dispatch({ type: 'moved', progress: seconds });
  };

  return {
    state,
    surface,
    seek,
    pressPlay: () => dispatch({ type: 'playPressed' }),
    pressFullscreen: () => {
      enterFullscreen().catch(() => {
        // The film goes on where it is.
      });
    },
    surfaceEvents: {
      onLoad: (duration: number) => {
        dispatch({ type: 'loaded', duration });
        const { message, playbackMethod } = describeStart(state.source, !!fallbackUrl);
        logger.logInfo(message, {
          ...PLAYER,
          playbackMethod,
          url: state.source,
        });
        if (wasFullscreenShown.current) return;
        wasFullscreenShown.current = true;
        enterFullscreen().catch((error: unknown) =>
          logger.recordError(error, '[VideoPlayer][presentFullscreenPlayer]'),
        );
      },
      onProgress: (progress: number) => dispatch({ type: 'moved', progress }),
      onBuffer: (isBuffering: boolean) => dispatch({ type: 'buffering', isBuffering }),
      onEnd: () => {
        surface.current?.seek(0);
        dispatch({ type: 'ended' });
      },
      onError: (message: string) => {
        logger.recordError(new Error(message), '[VideoPlayer][onError]', {
          playbackMethod: isHlsAddress(state.source) ? 'hls' : 'mp4',
          currentSource: state.source,
          fallbackUrl,
        });
        if (canFallBack(state, fallbackUrl)) {
          logger.logInfo('HLS playback error, falling back to MP4', {
            ...PLAYER,
            playbackMethod: 'mp4_fallback',
            hlsUrl: state.source,
            fallbackUrl,
          });
        }
        dispatch({ type: 'failed', fallbackUrl });
      },
      onFullscreenEnter: () => dispatch({ type: 'fullscreen', isFullscreen: true }),
      onFullscreenExit: () => dispatch({ type: 'fullscreen', isFullscreen: false }),
    },
  };
};
