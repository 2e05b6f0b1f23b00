import type { TakenPhoto } from './TakenPhoto';

/**
 * What the camera has put down for the photo picker since then. The picker itself remembers a photo only for an app
 * whose process has lived on, and Android ends that.
 */
export const findCameraPhoto = async (since: number): Promise<TakenPhoto | undefined> => {
  const { cacheDirectory, getInfoAsync, readDirectoryAsync } = await import('expo-file-system/legacy');
  const folder = `${cacheDirectory}ImagePicker/`;
  const names = await readDirectoryAsync(folder);
  const files = await Promise.all(
    names.map(async (name) => ({
      name,
      size: 0,
      modificationTime: 0,
      ...(await getInfoAsync(folder + name)),
    })),
  );
  // Some phones know a file's time only to the second.
  const later = files.filter(({ modificationTime }) => modificationTime >= Math.floor(since / 1000));
  // The first one was made for the camera, and stays empty when nobody took a photo.
  const [first] = later.sort((a, b) => a.modificationTime - b.modificationTime);
  return first?.size ? { uri: first.uri, name: first.name, type: 'image/jpeg', size: first.size } : undefined;
};
