import type { ChatClient } from '@/platform/chatClient';
import { keyValueStore } from '@/platform/keyValueStore';
import { push } from '@/platform/push';
import { logger } from '@/services/logger/logger';
import { claimPushToken, retirePushToken } from '@/services/push/pushToken';
import { STREAM_CHAT_PUSH_TOKEN_KEY } from '../chatStorageKeys';
import {
  streamNotificationDeviceRegisteredErrorAmplitudeEvent,
  streamNotificationDeviceRegisteredSuccessAmplitudeEvent,
} from './deviceEvents';

const PROVIDER = 'firebase';
const PROVIDER_NAME = 'ChatNotificationsBothPlatforms';

const isRegistered = async (client: ChatClient, token: string) => {
  const { devices = [] } = await client.getDevices();
  return devices.some(
    ({ id, push_provider, push_provider_name }) =>
      id === token && push_provider === PROVIDER && push_provider_name === PROVIDER_NAME,
  );
};

/** The service has been seen to say yes and to keep nothing. */
const addDevice = async (client: ChatClient, token: string) => {
  await client.addDevice(token, PROVIDER, client.userID, PROVIDER_NAME);
  if (await isRegistered(client, token)) return true;
  logger.recordError(
    new Error('Stream addDevice returned success but the device was not persisted in Stream'),
    'StreamChatDeviceRegistrationVerificationFailed',
  );
  return false;
};

const removeDevice = async (client: ChatClient, token: string) => {
  try {
    await client.removeDevice(token);
  } catch (error) {
    logger.recordError(error, 'StreamChatRemoveDeviceError');
  }
};

type IsWanted = () => boolean;

/** For a device that came to be known too late: nobody's messages may reach whoever uses it next. */
const takeBack = async (client: ChatClient, token: string) => {
  try {
    await client.removeDevice(token);
  } catch {
    await retirePushToken();
  }
};

/** Puts this token in the place of the one that the service knew. Tells whether it did. */
const replaceToken = async (client: ChatClient, token: string, isWanted: IsWanted, isKnown = false) => {
  const stored = await keyValueStore.getItem(STREAM_CHAT_PUSH_TOKEN_KEY);
  if (!isWanted()) return false;
  const isAdded = isKnown || (await addDevice(client, token));
  if (!isWanted()) {
    await takeBack(client, token);
    return false;
  }
  if (!isAdded) {
    streamNotificationDeviceRegisteredErrorAmplitudeEvent({ deviceToken: token });
    return false;
  }
  if (stored && stored !== token) await removeDevice(client, stored);
  if (isWanted()) await keyValueStore.setItem(STREAM_CHAT_PUSH_TOKEN_KEY, token);
  return isWanted();
};

/**
 * Makes this device known to the chat of whoever is connected, and follows changes of its token.
 * Stops where it stands once it isn't wanted any more. Gives what ends the following.
 */
export const registerStreamChatDevice = async (client: ChatClient, isWanted: IsWanted) => {
  const recordFailure = (error: unknown) => {
    if (isWanted()) logger.recordError(error, 'RegisterStreamChatDeviceError');
  };
  try {
    const status = (await push.requestPermission()) ? 'granted' : 'denied';
    if (!isWanted()) return undefined;
    logger.logInfo('StreamChatPushPermissionStatus', { status });
    if (status === 'denied') {
      streamNotificationDeviceRegisteredErrorAmplitudeEvent();
      return undefined;
    }
    await claimPushToken();
    const token = await push.getToken();
    const isKnown = isWanted() && (await isRegistered(client, token));
    if (!(await replaceToken(client, token, isWanted, isKnown))) return undefined;
    streamNotificationDeviceRegisteredSuccessAmplitudeEvent({ deviceToken: token });
    return push.onTokenRefresh((next) => {
      if (isWanted()) replaceToken(client, next, isWanted).catch(recordFailure);
    });
  } catch (error) {
    recordFailure(error);
    if (isWanted()) streamNotificationDeviceRegisteredErrorAmplitudeEvent();
    return undefined;
  }
};
