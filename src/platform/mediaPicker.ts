import type { ImagePickerAsset } from 'expo-image-picker';

export type PickerOptions = {
  mediaType?: 'photo' | 'video';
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

/** Lets the user choose from the device's photos. Nothing when they leave without a choice. */
export const pickMedia = async ({ mediaType, cropping }: PickerOptions): Promise<PickedFile[]> => {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: [mediaType === 'video' ? 'videos' : 'images'],
    allowsEditing: cropping,
    exif: true,
  });
  return (assets ?? []).map(toPickedFile);
};
