import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoSurfaceRef = {
  seek: (seconds: number) => void;
  /** Rejects where the system refuses. */
  enterFullscreen: () => Promise<void>;
};

/** A film and nothing else: who shows it decides when it plays. */
export type VideoSurfaceProps = {
  /** A new address is loaded from its start. */
  uri: string;
  isPlaying: boolean;
  /** Also leaves the sound of other apps alone. */
  isMuted?: boolean;
  loop?: boolean;
  hasControls?: boolean;
  contentFit?: 'contain' | 'cover';
  /** Seconds between two reports of the position. Browsers choose for themselves. */
  progressInterval?: number;
  onLoad?: (duration: number) => void;
  onProgress?: (currentTime: number) => void;
  onBuffer?: (isBuffering: boolean) => void;
  onEnd?: () => void;
  onError?: (message: string) => void;
  onFullscreenEnter?: () => void;
  onFullscreenExit?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoSurfaceRef>;
};
