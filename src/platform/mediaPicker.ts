import type { ImagePickerAsset } from 'expo-image-picker';
import { fileSize } from './fileSize';

export type PickerOptions = {
  mediaType?: 'photo' | 'video';
  /** Turns photos of other kinds into JPEG. */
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
};

const toPickedFile = (asset: ImagePickerAsset): PickedFile => ({
  path: asset.uri,
  filename: asset.fileName ?? undefined,
  mime: asset.mimeType,
  size: asset.fileSize,
  creationDate: asset.exif?.DateTimeOriginal ?? asset.file?.lastModified.toString(),
});

const toJpeg = async (file: PickedFile): Promise<PickedFile> => {
  const { manipulateAsync, SaveFormat } = await import('expo-image-manipulator');
  const { uri } = await manipulateAsync(file.path, [], { format: SaveFormat.JPEG, compress: 0.9 });
  return {
    ...file,
    path: uri,
    filename: file.filename?.replace(/(\.\w+)?$/, '.jpg'),
    mime: 'image/jpeg',
    size: await fileSize(uri),
  };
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
  return forceJpg
    ? Promise.all(files.map((file) => (file.mime === 'image/jpeg' ? file : toJpeg(file))))
    : files;
};
