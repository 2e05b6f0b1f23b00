import { useState } from 'react';
import { FullscreenGallery } from '@/features/listing-media/FullscreenGallery';
import { formatGalleryMedia } from '@/features/listing-media/formatGalleryMedia';
import { BaseImage } from '@/mobile-ui-library/base/BaseImage';
import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { t } from '@/translations/i18n';

/** A thumbnail. A tap shows the whole picture. */
export const ReviewPhoto = ({ src }: { src: string }) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TouchableOpacity
        role="button"
        aria-label={t('common:enlarge')}
        testID="review-image"
        className="self-start"
        onPress={() => setIsOpen(true)}
      >
        <BaseImage
          source={{ uri: getOriginalImageUrl({ src, width: 320 }) }}
          contentFit="cover"
          className="size-[105px] rounded-[8px]"
        />
      </TouchableOpacity>
      {isOpen && (
        <FullscreenGallery
          visible
          media={formatGalleryMedia([{ originalImage: src }])}
          initialIndex={0}
          onClose={() => setIsOpen(false)}
        />
      )}
    </>
  );
};
