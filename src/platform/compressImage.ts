import type { ImageManipulatorContext } from 'expo-image-manipulator';
import { fileSize } from './fileSize';
import type { LocalFile } from './postForm';

type Options = {
  maxWidth?: number;
  maxHeight?: number;
  /** From 0 to 1. */
  quality?: number;
};

/** The kit's types for the browser name its class in place of the one instance. */
type Manipulator = { manipulate: (uri: string) => ImageManipulatorContext };

const written = new Set<string>();

/** Whether the file is one that this run has made: it says nothing of a place, and needn't be written again. */
export const isWrittenAnew = ({ uri }: Pick<LocalFile, 'uri'>) => written.has(uri);

/** A JPEG of the picture, within these bounds. It no longer says where the picture was taken. */
export const compressImage = async (
  file: LocalFile,
  { maxWidth = Number.POSITIVE_INFINITY, maxHeight = Number.POSITIVE_INFINITY, quality = 0.9 }: Options = {},
): Promise<LocalFile> => {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const manipulator: unknown = ImageManipulator;
  const context = (manipulator as Manipulator).manipulate(file.uri);
  const whole = await context.renderAsync();
  const scale = Math.min(1, maxWidth / whole.width, maxHeight / whole.height);
  const picture =
    scale < 1 ? await context.resize({ width: Math.round(whole.width * scale) }).renderAsync() : whole;
  const { uri } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  written.add(uri);
  // A camera's picture takes 50 MB of memory, which would go only with the next tidying up.
  for (const held of new Set([context, whole, picture])) held.release();
  return { ...file, uri, type: 'image/jpeg', size: await fileSize(uri) };
};
