import { Pressable, View } from 'react-native';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { colors } from '@/mobile-ui-library/theme/theme';
import { VideoType } from '@/shared-common/enums/VideoType';
import { t } from '@/translations/i18n';
import { MotherImageBadge } from '../badges/MotherImageBadge';
import type { GalleryItem } from '../GalleryItem';

type Props = {
  type: GalleryItem['type'];
  thumbUri?: string;
  previewUri?: string;
  fallbackUri?: string;
  onMediaPress: () => void;
  showBadge?: boolean;
};

/** A picture as a whole, or a film's preview. */
export const ImageSlide = ({ type, thumbUri, previewUri, fallbackUri, onMediaPress, showBadge }: Props) => {
  const isVideo = type !== 'image';
  const hasPicture = !isVideo || type === VideoType.Youtube || !!thumbUri;
  return (
    <Pressable
      role="button"
      aria-label={t(isVideo ? 'addListing:mediaUploadForm.video' : 'common:viewAllPhotos')}
      onPress={onMediaPress}
      className="aspect-[1.77] w-full items-center justify-center bg-surface-background"
    >
      {hasPicture && (
        <BaseImage
          source={{ uri: thumbUri, fallback: fallbackUri }}
          contentFit="contain"
          placeholder={previewUri ? { uri: previewUri } : undefined}
          placeholderContentFit="contain"
          // The same as when the preview was the picture: it stays where it is.
          recyclingKey={previewUri ?? thumbUri}
          className="absolute inset-0"
          isVideoThumbnail={isVideo}
        />
      )}
      {isVideo ? (
        <View className="size-[40px] items-center justify-center rounded-full bg-white">
          {/* The glyph is a bare triangle, whose middle lies left of what the eye takes for it. */}
          <BaseIcon name="Play" style={{ fontSize: 24, marginLeft: 3, color: colors['color-brand'] }} />
        </View>
      ) : (
        showBadge && <MotherImageBadge position={{ top: 30, left: 4 }} />
      )}
    </Pressable>
  );
};
