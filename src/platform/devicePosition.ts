import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import { Platform } from 'react-native';
import { limitTime } from './timeLimit';

export type Coordinates = { latitude: number; longitude: number };

const TIMEOUT = 15_000;

/** Where the device is. Rejects when it doesn't know within 15 seconds. */
export const getDevicePosition = async (): Promise<Coordinates> => {
  const accuracy = Platform.OS === 'ios' ? Accuracy.Highest : Accuracy.High;
  const position = getCurrentPositionAsync({ accuracy });
  const { coords } = await limitTime(position, TIMEOUT, 'Location request timed out');
  return { latitude: coords.latitude, longitude: coords.longitude };
};
