import * as Device from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { Dimensions, Platform } from 'react-native';

const describeDevice = () => {
  const { width, height, scale } = Dimensions.get('screen');
  const { brand, modelName, osName, osVersion, totalMemory, isDevice } = Device;
  return {
    platform: Platform.OS,
    device: { brand, modelName, osName, osVersion, totalMemory, isDevice },
    screen: { width, height, scale },
    languages: getLocales().map(({ languageTag }) => languageTag),
    timeZone: getCalendars()[0]?.timeZone,
  };
};

const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/**
 * What helps to tell one device from another, as Base64. No place, no identifiers of the hardware.
 * Stands where the fraud service's own kit would, which isn't published as a package.
 */
export const takeDeviceFingerprint = async (sessionId: string): Promise<string> =>
  toBase64(JSON.stringify({ sessionId, ...describeDevice() }));
