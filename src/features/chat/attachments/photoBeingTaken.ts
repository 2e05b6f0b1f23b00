import { findCameraPhoto } from '@/platform/cameraPhoto';
import { keyValueStore } from '@/platform/keyValueStore';
import type { TakenPhoto } from '@/platform/TakenPhoto';
import { logger } from '@/services/logger/logger';
import { PHOTO_BEING_TAKEN_KEY } from '../chatStorageKeys';

/** Whose photo it is, and for which conversation. */
type Place = { userId?: string; channelId?: string };
type Note = Place & { since: number };

const readNote = async (): Promise<(Place & { photo?: TakenPhoto }) | undefined> => {
  const text = await keyValueStore.getItem(PHOTO_BEING_TAKEN_KEY);
  if (!text) return undefined;
  await keyValueStore.removeItem(PHOTO_BEING_TAKEN_KEY);
  const note: Note = JSON.parse(text);
  return { ...note, photo: await findCameraPhoto(note.since) };
};

let left: ReturnType<typeof readNote> | undefined;

/** Looked for once, before this run takes a photo of its own. */
const findLeftPhoto = () => {
  left ??= readNote().catch((error) => {
    logger.recordError(error, 'ChatLeftPhotoError');
    return undefined;
  });
  return left;
};

/** Android may end the app while the camera is open. The next run finds the photo by what is noted here. */
export const notePhoto = async (place: Place, take: () => Promise<void>) => {
  await findLeftPhoto();
  const note: Note = { ...place, since: Date.now() };
  await keyValueStore.setItem(PHOTO_BEING_TAKEN_KEY, JSON.stringify(note)).catch(() => {
    // The camera can do without.
  });
  await take().finally(() => keyValueStore.removeItem(PHOTO_BEING_TAKEN_KEY));
};

/** The photo that the run before took for this conversation. Given out once, and to nobody else. */
export const claimLeftPhoto = async ({ userId, channelId }: Place) => {
  const found = await findLeftPhoto();
  if (!found || found.userId !== userId || found.channelId !== channelId) return undefined;
  const { photo } = found;
  found.photo = undefined;
  return photo;
};
