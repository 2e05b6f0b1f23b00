/** The size in bytes of a file on the device. */
export const fileSize = async (uri: string): Promise<number | undefined> => {
  const { getInfoAsync } = await import('expo-file-system/legacy');
  const file = await getInfoAsync(uri);
  return file.exists ? file.size : undefined;
};
