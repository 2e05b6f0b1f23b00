import { keyValueStore } from '@/platform/keyValueStore';
import { push } from '@/platform/push';
import { logger } from '../logger/logger';
import { setPersonId } from '../session/person';
import { canReceivePushes, claimPushToken, retirePushToken } from './pushToken';

jest.mock('@/platform/push', () => ({ push: { deleteToken: jest.fn(async () => {}) } }));
const deleted = () => jest.mocked(push.deleteToken).mock.calls.length;

beforeEach(async () => {
  await keyValueStore.removeItem('pushTokenOwner');
  jest.clearAllMocks();
});

test('whoever signs in next gets a new token, the same person keeps theirs', async () => {
  setPersonId('ann');
  await Promise.all([claimPushToken(), claimPushToken()]);
  setPersonId(undefined);
  setPersonId('ann');
  await claimPushToken();
  expect(deleted()).toBe(0);
  setPersonId('ben');
  expect(await canReceivePushes('ben')).toBe(false);
  await Promise.all([claimPushToken(), claimPushToken()]);
  expect(deleted()).toBe(1);
  expect(await canReceivePushes('ben')).toBe(true);
});

test('no service gets to know a token that could not be replaced', async () => {
  setPersonId('ann');
  await claimPushToken();
  setPersonId('ben');
  jest.mocked(push.deleteToken).mockRejectedValueOnce(new Error('offline'));
  await expect(claimPushToken()).rejects.toThrow('offline');
  expect(await canReceivePushes('ben')).toBe(false);
  await claimPushToken();
  expect(deleted()).toBe(2);
});

test('a full disk keeps no note, and pushes come all the same', async () => {
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  jest.spyOn(logger, 'recordError').mockImplementation();
  setPersonId('ann');
  await claimPushToken();
  expect(await canReceivePushes('ann')).toBe(true);
});

test('a late end of pushes leaves the next person theirs', async () => {
  setPersonId('ann');
  await claimPushToken();
  setPersonId(undefined);
  await retirePushToken();
  expect(deleted()).toBe(1);
  setPersonId('ben');
  await claimPushToken();
  await retirePushToken();
  expect(deleted()).toBe(1);
});
