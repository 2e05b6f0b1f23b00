import {
  getCameraPermissionsAsync,
  launchCameraAsync,
  PermissionStatus,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

const nothing = { cancelled: true, name: '', size: 0, type: '', uri: '' };

/**
 * The chat kit's own goes by notes of who was asked, and sends people to the settings though Android would ask them
 * again: after "Only this time", a dialog that was put away, or months without the app.
 */
export const takePhoto = async ({ compressImageQuality: quality = 1 }: { compressImageQuality?: number }) => {
  const known = await getCameraPermissionsAsync();
  const answer = known.granted ? known : await requestCameraPermissionsAsync();
  if (!answer.granted) {
    // Who has just refused needs no directions. Of refusals in video calls the picker knows nothing before it asks.
    const hasJustRefused = known.status === PermissionStatus.DENIED && known.canAskAgain;
    return { ...nothing, askToOpenSettings: !answer.canAskAgain && !hasJustRefused };
  }

  const { assets } = await launchCameraAsync({ mediaTypes: ['images'], quality });
  const photo = assets?.[0];
  if (!photo) return nothing;
  const { uri, width, height, fileSize = 0, mimeType = 'image/jpeg' } = photo;
  const name = `image_${Date.now()}.${uri.split('.').pop()}`;
  return { cancelled: false, name, size: fileSize, type: mimeType, uri, width, height };
};
