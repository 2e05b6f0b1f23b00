import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import { Platform } from 'react-native';
import { startTimeLimit } from './startTimeLimit';

export type Coordinates = { latitude: number; longitude: number };

const TIMEOUT = 15_000;

/** Where the device is. Rejects when it doesn't know within 15 seconds. */
export const getDevicePosition = async (): Promise<Coordinates> => {
  let stop = () => {};
  const tooLate = new Promise<never>((_resolve, reject) => {
    stop = startTimeLimit(TIMEOUT, () => reject(new Error('Location request timed out')));
  });
  try {
    const accuracy = Platform.OS === 'ios' ? Accuracy.Highest : Accuracy.High;
    const { coords } = await Promise.race([getCurrentPositionAsync({ accuracy }), tooLate]);
    return { latitude: coords.latitude, longitude: coords.longitude };
  } finally {
    stop();
  }
};
