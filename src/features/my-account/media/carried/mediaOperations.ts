import { FileState, type MediaItem, type MediaValue, type PickedMedia } from '../MediaItem';

/** Takes over a compressed image, which has kept the name of its file. */
export const onFileUpdate = (
  { images, videos }: MediaValue,
  { file, result }: { file: PickedMedia; result: string },
): MediaValue => ({
  images: images.map((item) =>
    item.file?.name === file.name ? { ...item, file, result, compressingMedia: false } : item,
  ),
  videos,
});

/** The next upload sends the new content in place of the old one. */
export const editImage = ({ images, videos }: MediaValue, edited: MediaItem, result: string): MediaValue => ({
  images: images.map((item) => {
    if (item !== edited) return item;
    const { fileId: _, ...others } = item;
    return { ...others, result, fileState: FileState.Edited };
  }),
  videos,
});
