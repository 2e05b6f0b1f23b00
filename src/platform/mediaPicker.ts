import type { ImagePickerAsset } from 'expo-image-picker';
import { compressImage } from './compressImage';

export type PickerOptions = {
  mediaType?: 'photo' | 'video';
  /** Delivers photos as new JPEG files, which don't tell where they were taken. */
  forceJpg?: boolean;
  /** Lets the user cut the photo first. */
  cropping?: boolean;
};

export type PickedFile = {
  path: string;
  filename?: string;
  mime?: string;
  size?: number;
  /** When the photo was taken. Tells two photos of one name apart. */
  creationDate?: string;
  /** False for an empty file, and for one that is no picture whatever its name says. */
  isReadable: boolean;
};

const toPickedFile = (asset: ImagePickerAsset): PickedFile => ({
  path: asset.uri,
  filename: asset.fileName ?? undefined,
  mime: asset.mimeType,
  size: asset.fileSize,
  creationDate: asset.exif?.DateTimeOriginal ?? asset.file?.lastModified.toString(),
  // The picker measures each picture, and finds nothing where there is none.
  isReadable: asset.type !== 'image' || asset.width > 0,
});

const toJpeg = async (file: PickedFile): Promise<PickedFile> => {
  const { uri, size } = await compressImage({ uri: file.path, name: '' });
  const filename = file.filename?.replace(/(\.\w+)?$/, '.jpg');
  return { ...file, path: uri, filename, mime: 'image/jpeg', size: size ?? undefined };
};

/** Lets the user choose from the device's photos. Nothing when they leave without a choice. */
export const pickMedia = async ({ mediaType, forceJpg, cropping }: PickerOptions): Promise<PickedFile[]> => {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: [mediaType === 'video' ? 'videos' : 'images'],
    allowsEditing: cropping,
    exif: true,
  });
  const files = (assets ?? []).map(toPickedFile);
  if (!forceJpg) return files;
  return Promise.all(
    files.map((file) =>
      file.isReadable ? toJpeg(file).catch(() => ({ ...file, isReadable: false })) : file,
    ),
  );
};
