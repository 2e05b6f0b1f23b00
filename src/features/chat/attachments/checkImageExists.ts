import { Image } from 'expo-image';

export const checkImageExists = async (url: string): Promise<boolean> => {
  try {
    return await Image.prefetch(url);
  } catch {
    return false;
  }
};
