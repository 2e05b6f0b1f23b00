import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { t } from '@/translations/i18n';
import { MediaGlyph } from '../MediaGlyph';

export const VideoStartButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    role="button"
    aria-label={t('common:videoPlayer.play')}
    testID="video-start-button"
    onPress={onPress}
    className="size-[64px] items-center justify-center rounded-full bg-black-60"
  >
    <MediaGlyph name="play" size={42} />
  </TouchableOpacity>
);
