import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { createVideoThumbnail } from '@/platform/videoThumbnail';
import { t } from '@/translations/i18n';
import type { MediaItem } from '../MediaItem';
import { getMediaSource } from './getMediaSource';
import { MediaTile } from './MediaTile';

type Props = { file: MediaItem; onRemove?: (file: MediaItem) => void };

/** A film of the profile, by a still of it. */
export const VideoBox = ({ file, onRemove }: Props) => {
  const [thumbnail, setThumbnail] = useState<string>();
  const { uri } = getMediaSource(file);
  useEffect(() => {
    let isOutdated = false;
    const make = async (address: string) => {
      const made = await createVideoThumbnail(address);
      if (!isOutdated) setThumbnail(made);
    };
    if (uri) make(uri).catch(() => console.log('Error creating video thumbnail'));
    return () => {
      isOutdated = true;
    };
  }, [uri]);

  const name = t('addListing:mediaUploadForm.video');
  return (
    <MediaTile
      source={{ uri: thumbnail }}
      isVideoThumbnail
      name={name}
      isRemovalRed
      onRemove={onRemove && (() => onRemove(file))}
    >
      <View className="absolute top-100 left-100 rounded-[4px] bg-grey-900 px-200 py-50">
        <TextPCaptionSemiBold className="text-white">{name}</TextPCaptionSemiBold>
      </View>
    </MediaTile>
  );
};
