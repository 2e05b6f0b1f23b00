import { compressImage, isWrittenAnew } from '@/platform/compressImage';
import type { LocalFile } from '@/platform/postForm';
import { makeTurns } from '@/shared-common/makeTurns';

/** What cameras write: these say where they were taken. */
const CAMERA_PHOTO = /^image\/(jpe?g|hei[cf])/i;

/** One after the other: each takes much of a phone's memory. */
const inTurn = makeTurns();

/** The file as it may leave the phone: a photo as a new JPEG, which doesn't tell its place, all else as it is. */
export const removePlace = async (file: LocalFile): Promise<LocalFile> => {
  if (!CAMERA_PHOTO.test(file.type ?? '') || isWrittenAnew(file)) return file;
  const photo = await inTurn(() => compressImage(file));
  return { ...photo, name: file.name.replace(/\.hei[cf]$/i, '.jpg') };
};
