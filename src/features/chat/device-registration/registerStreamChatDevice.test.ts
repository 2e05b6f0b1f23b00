import type { ChatClient } from '@/platform/chatClient';
import { keyValueStore } from '@/platform/keyValueStore';
import { push } from '@/platform/push';
import { STREAM_CHAT_PUSH_TOKEN_KEY } from '../chatStorageKeys';
import { cleanupStreamChatDeviceOnLogout } from '../cleanupStreamChatDeviceOnLogout';
import { isNewerVersion } from './isNewerVersion';
import { registerStreamChatDevice } from './registerStreamChatDevice';

jest.mock('@/platform/push', () => ({
  push: {
    requestPermission: jest.fn(async () => true),
    getToken: async () => 'new',
    deleteToken: jest.fn(),
    onTokenRefresh: jest.fn(() => () => {}),
  },
}));

const known = { push_provider: 'firebase', push_provider_name: 'ChatNotificationsBothPlatforms' };

/** The chat service's list of devices; `keeps` tells whether it really takes a new one. */
const makeClient = ({ ids = [], keeps = () => true }: { ids?: string[]; keeps?: () => boolean } = {}) => {
  const devices = new Set(ids);
  const client = {
    userID: 'ann',
    getDevices: async () => ({ devices: [...devices].map((id) => ({ id, ...known })) }),
    addDevice: jest.fn(async (id: string) => keeps() && devices.add(id)),
    removeDevice: async (id: string) => devices.delete(id),
  };
  return { client: client as unknown as ChatClient, devices, addDevice: client.addDevice };
};
const stored = () => keyValueStore.getItem(STREAM_CHAT_PUSH_TOKEN_KEY);

beforeEach(() => keyValueStore.setItem(STREAM_CHAT_PUSH_TOKEN_KEY, 'old'));

test.each([
  ['a new token takes the place of the old one', {}, 'new', ['new'], 1],
  ['a device that is known is not added again', { ids: ['new'] }, 'new', ['new'], 0],
  ['a service that keeps nothing changes nothing', { keeps: () => false }, 'old', ['old'], 1],
])('%s', async (_name, service, token, devices, additions) => {
  const chat = makeClient({ ids: ['old'], ...service });
  await registerStreamChatDevice(chat.client, () => true);
  expect(await stored()).toBe(token);
  expect([...chat.devices]).toEqual(devices);
  expect(chat.addDevice).toHaveBeenCalledTimes(additions);
});

test('a refreshed token follows, until somebody else is signed in', async () => {
  let isWanted = true;
  const chat = makeClient();
  await registerStreamChatDevice(chat.client, () => isWanted);
  const refresh = jest.mocked(push.onTokenRefresh).mock.lastCall?.[0];
  refresh?.('newer');
  await new Promise(process.nextTick);
  expect([...chat.devices]).toEqual(['newer']);
  isWanted = false;
  refresh?.('newest');
  await new Promise(process.nextTick);
  expect([...chat.devices]).toEqual(['newer']);
});

test('who signs out while the device is being added gets no pushes here', async () => {
  let isWanted = true;
  const chat = makeClient({
    keeps: () => {
      isWanted = false;
      return true;
    },
  });
  expect(await registerStreamChatDevice(chat.client, () => isWanted)).toBeUndefined();
  expect(chat.devices.size).toBe(0);
  expect(await stored()).toBe('old');
});

test('a sign-out that the chat answers late leaves the next registration known', async () => {
  const chat = makeClient({ ids: ['old'] });
  let answer = () => {};
  const removeDevice = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        answer = resolve;
      }),
  );
  const leaving = { userID: 'ann', removeDevice } as unknown as ChatClient;
  const isForgotten = cleanupStreamChatDeviceOnLogout(leaving);
  await new Promise(process.nextTick);
  expect(removeDevice).toHaveBeenCalledWith('old');
  await registerStreamChatDevice(chat.client, () => true);
  answer();
  expect(await isForgotten).toBe(true);
  expect(await stored()).toBe('new');
});

test('without permission nothing is added', async () => {
  jest.mocked(push.requestPermission).mockResolvedValueOnce(false);
  const chat = makeClient();
  await registerStreamChatDevice(chat.client, () => true);
  expect(chat.addDevice).not.toHaveBeenCalled();
});

test.each([
  ['3.10.0', '3.9.0', true],
  ['3.9.9', '3.10.0', false],
  ['3.9.0', '3.9.0', false],
  ['4', '3.9.0', true],
])('%s after %s is an update: %s', (version, other, isNewer) => {
  expect(isNewerVersion(version, other)).toBe(isNewer);
});
