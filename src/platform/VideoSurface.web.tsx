import { type CSSProperties, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoSurfaceProps } from './VideoSurfaceProps';

const play = (video: HTMLVideoElement | null) => {
  video?.play().catch(() => {
    // Paused before it began, or a film that the browser can't play: `onError` tells of that.
  });
};

export const VideoSurface = ({
  uri,
  isPlaying,
  isMuted = false,
  loop = false,
  hasControls = false,
  contentFit = 'contain',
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
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (isPlaying) play(video.current);
    else video.current?.pause();
  }, [isPlaying, uri]);

  const followFullscreen = useEffectEvent(() => {
    if (document.fullscreenElement === video.current) return onFullscreenEnter?.();
    // Paused there by the browser's own button, of which nobody else knows.
    if (isPlaying) play(video.current);
    onFullscreenExit?.();
  });
  useEffect(() => {
    const element = video.current;
    const follow = () => followFullscreen();
    element?.addEventListener('fullscreenchange', follow);
    return () => element?.removeEventListener('fullscreenchange', follow);
  }, []);

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (video.current) video.current.currentTime = seconds;
    },
    enterFullscreen: async () => video.current?.requestFullscreen(),
  }));

  return (
    <video
      ref={video}
      src={uri}
      muted={isMuted}
      loop={loop}
      controls={hasControls}
      playsInline
      onLoadedMetadata={({ currentTarget }) => onLoad?.(currentTarget.duration)}
      onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
      onWaiting={() => onBuffer?.(true)}
      onPlaying={() => onBuffer?.(false)}
      onCanPlay={() => onBuffer?.(false)}
      onEnded={onEnd}
      onError={({ currentTarget }) => onError?.(currentTarget.error?.message || 'Unknown player error')}
      style={{ ...(StyleSheet.flatten(style) as CSSProperties), objectFit: contentFit }}
    />
  );
};
