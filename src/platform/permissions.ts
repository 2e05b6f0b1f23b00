import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import { Platform } from 'react-native';
import { type PermissionStatus, toPermissionStatus } from './permissionStatus';

/** Coarse location, and the photos of the device. */
export const permissions = {
  checkLocation: async () => toPermissionStatus(await Location.getForegroundPermissionsAsync()),
  requestLocation: async () => toPermissionStatus(await Location.requestForegroundPermissionsAsync()),
  // Android's own picker needs no permission.
  checkPhotoLibrary: async (): Promise<PermissionStatus> =>
    Platform.OS === 'android'
      ? 'granted'
      : toPermissionStatus(await ImagePicker.getMediaLibraryPermissionsAsync()),
  requestPhotoLibrary: async (): Promise<PermissionStatus> =>
    Platform.OS === 'android'
      ? 'granted'
      : toPermissionStatus(await ImagePicker.requestMediaLibraryPermissionsAsync()),
};
