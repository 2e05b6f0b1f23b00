import type { ComponentProps } from 'react';
import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { Gallery, useMessageContext } from '@/platform/chatKit';

const sized = (src: string | undefined, width: number) =>
  getOriginalImageUrl({ src, width, format: 'jpg' }) ?? '';

/** The pictures of a message, no larger than a phone shows them. */
export const StreamChatGallery = (props: ComponentProps<typeof Gallery>) => {
  const { images } = useMessageContext();
  return (
    <Gallery
      {...props}
      images={images.map((image) => ({
        ...image,
        image_url: sized(image.image_url, 938),
        thumb_url: sized(image.image_url, 480),
      }))}
    />
  );
};
