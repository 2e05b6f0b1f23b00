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
      images={images.map((image) => {
        const src = image.image_url || image.thumb_url;
        return { ...image, image_url: sized(src, 938), thumb_url: sized(src, 480) };
      })}
    />
  );
};
