/** The size in bytes of a file on the device. */
export const fileSize = async (uri: string): Promise<number> => {
  const { File } = await import('expo-file-system');
  return new File(uri).size;
};
