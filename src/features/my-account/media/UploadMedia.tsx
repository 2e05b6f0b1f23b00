import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { BREEDER_PROFILE_MAX_IMAGE_COUNT } from '@/shared-common/uploadLimits';
import { t } from '@/translations/i18n';
import { AddMediaButton } from './AddMediaButton';
import { FormStepTip } from './FormStepTip';
import type { MediaItem, MediaValue } from './MediaItem';
import { usePhotoPicking } from './picking/usePhotoPicking';
import { DraggableMediaList } from './tiles/DraggableMediaList';
import { MediaPlaceholder } from './tiles/MediaPlaceholder';

type Props = {
  media: MediaValue;
  /** Stored photos are expected any moment. */
  isLoading?: boolean;
  getMedia: () => MediaValue;
  /** A picked photo is being prepared, and isn't among the media yet. */
  onPickingChange: (isPicking: boolean) => void;
  onFileUpload: (files: MediaItem[]) => void;
  onFileRemove: (file: MediaItem) => void;
  onMove: (from: number, to: number) => void;
};

export const UploadMedia = ({
  media,
  isLoading = false,
  getMedia,
  onPickingChange,
  onFileUpload,
  onFileRemove,
  onMove,
}: Props) => {
  const {
    isLoading: isPicking,
    accessTip,
    addPhoto,
    seeMorePhotos,
  } = usePhotoPicking({ getMedia, onFileUpload });
  const tellPicking = useEffectEvent(onPickingChange);
  useEffect(() => tellPicking(isPicking), [isPicking]);
  const { images, videos } = media;
  return (
    <View className="gap-250">
      {accessTip && (
        <TouchableOpacity role="button" onPress={seeMorePhotos}>
          <FormStepTip
            iconName="NoPicture"
            text={`${t(accessTip)} ${t('addListing:mediaLibraryPermissions.tip.fix')}`}
          />
        </TouchableOpacity>
      )}
      {images.length < BREEDER_PROFILE_MAX_IMAGE_COUNT && (
        <AddMediaButton
          label={t('addListing:mediaUploadForm.selectImages')}
          count={{ current: images.length, total: BREEDER_PROFILE_MAX_IMAGE_COUNT }}
          loading={isPicking}
          onPress={addPhoto}
        />
      )}
      {images.length + videos.length > 0 ? (
        <DraggableMediaList media={media} onRemove={onFileRemove} onMove={onMove} />
      ) : (
        isLoading && <MediaPlaceholder />
      )}
    </View>
  );
};
