import { type Device, makeDevice, many, settle, startApp } from './testing/startApp';

let device: Device;
beforeEach(() => {
  device = makeDevice();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

const signInAndQuit = async () => {
  const app = startApp(device);
  await app.startSession(device.api.issue('ann'));
};

test('a start signs in with a fresh pair, in one run for all who ask', async () => {
  await signInAndQuit();
  device.plain.entries.set('token', 'old').set('refreshToken', 'old');
  const app = startApp(device);
  await many(3, () => app.restoreSession());
  expect(device.plain.entries.size).toBe(0);
  expect(await app.askWho()).toBe('ann');
  expect(device.api.count('RegenerateToken')).toBe(1);
  expect(Object.fromEntries(device.credentials.entries)).toEqual(app.storage.getAuthToken());
});

test('a start that is cut off by an update’s restart leaves the next one signed in', async () => {
  await signInAndQuit();
  const app = startApp(device);
  const release = device.api.holdAnswers();
  app.restoreSession();
  const kept = app.sessionKept();
  await settle();
  release();
  await kept;
  const restarted = startApp(device);
  await restarted.restoreSession();
  expect(await restarted.askWho()).toBe('ann');
});

test('a start without a network is signed out until the next try', async () => {
  await signInAndQuit();
  device.api.isOffline = true;
  const offline = startApp(device);
  await offline.restoreSession();
  expect(offline.storage.getAuthToken()).toBeUndefined();
  expect(offline.records).toEqual(['RefreshTokenOnAppStartError']);

  device.api.isOffline = false;
  await offline.restoreSession();
  expect(await offline.askWho()).toBe('ann');

  // Nobody who has signed out comes back by themselves, whatever the device has kept.
  device.credentials.refusals = 6;
  await offline.endSession().catch(() => {});
  expect(device.credentials.entries.size).toBeGreaterThan(0);
  await offline.restoreSession();
  expect(offline.storage.getAuthToken()).toBeUndefined();
});

test('a start that is ended between two writes leaves the next one signed in', async () => {
  await signInAndQuit();
  const app = startApp(device);
  let writes = 0;
  const { setItem } = device.credentials;
  device.credentials.setItem = async (key, value) => {
    writes += 1;
    // The process ends: nothing that follows reaches the device.
    if (writes > 1) return new Promise(() => {});
    return setItem(key, value);
  };
  app.restoreSession();
  await settle();
  expect(writes).toBe(2);
  device.credentials.setItem = setItem;
  const next = startApp(device);
  await next.restoreSession();
  expect(await next.askWho()).toBe('ann');
});

test('a device that refuses the new pair once keeps it all the same', async () => {
  await signInAndQuit();
  const app = startApp(device);
  device.credentials.refusals = 1;
  await app.restoreSession();
  await settle();
  expect(app.records).toEqual([]);
  const next = startApp(device);
  await next.restoreSession();
  expect(await next.askWho()).toBe('ann');
});

test('a start takes a pair that an older version left in the plain store, and leaves nothing there', async () => {
  const { token, refreshToken } = device.api.issue('ann');
  device.plain.entries.set('token', token).set('refreshToken', refreshToken);
  const app = startApp(device);
  await app.restoreSession();
  expect(await app.askWho()).toBe('ann');
  expect(device.plain.entries.size).toBe(0);
});

test('a start with half a pair asks nobody', async () => {
  device.credentials.entries.set('refreshToken', 'refresh-1');
  const app = startApp(device);
  await app.restoreSession();
  expect(device.api.requests).toEqual([]);
  expect(app.records).toEqual([]);
});

test('a start with a token that the server has forgotten clears the device', async () => {
  await signInAndQuit();
  device.api.forgetRefreshTokens();
  const app = startApp(device);
  await app.restoreSession();
  await settle();
  expect(Object.fromEntries(device.credentials.entries)).toEqual({});
});
