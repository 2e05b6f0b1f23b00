import { View } from 'react-native';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { t } from '@/translations/i18n';
import { MediaGlyph } from '../MediaGlyph';
import { SeekBar } from './SeekBar';

type Props = {
  duration: number;
  progress: number;
  handleSeek: (seconds: number) => void;
  isPlaying: boolean;
  timeText: string;
  onPressPlayPause: () => void;
  onPressFullscreen: () => void;
};

export const VideoControls = ({
  duration,
  progress,
  handleSeek,
  isPlaying,
  timeText,
  onPressPlayPause,
  onPressFullscreen,
}: Props) => (
  <View className="absolute right-200 bottom-[5px] left-200 flex-row items-center gap-200 bg-black-60 px-200">
    <TouchableOpacity
      role="button"
      aria-label={t(isPlaying ? 'common:videoPlayer.pause' : 'common:videoPlayer.play')}
      onPress={onPressPlayPause}
    >
      <MediaGlyph name={isPlaying ? 'pause' : 'play'} size={32} />
    </TouchableOpacity>
    <SeekBar
      maximumValue={duration || 1}
      value={progress}
      onSlidingComplete={handleSeek}
      label={t('common:videoPlayer.position')}
    />
    <TextPCaptionSemiBold className="text-white">{timeText}</TextPCaptionSemiBold>
    <TouchableOpacity
      role="button"
      aria-label={t('common:videoPlayer.fullscreen')}
      onPress={onPressFullscreen}
    >
      <MediaGlyph name="fullscreen" size={32} />
    </TouchableOpacity>
  </View>
);
