/** A still of a film, as a picture on the device. Browsers can't make one. */
export const createVideoThumbnail = async (address: string): Promise<string> => {
  const { getThumbnailAsync } = await import('expo-video-thumbnails');
  return (await getThumbnailAsync(address)).uri;
};
