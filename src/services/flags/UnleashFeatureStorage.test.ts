import { Config } from '@/config/Config';
import type { FlagClient } from '@/platform/flagClient';
import { amplitude } from '@/services/analytics/amplitude';
import { logger } from '@/services/logger/logger';
import { UnleashFeatureStorage } from './UnleashFeatureStorage';
import { withUser } from './withUser';

const trackExperiment = jest.spyOn(amplitude, 'trackExperiment').mockImplementation();
const recordError = jest.spyOn(logger, 'recordError').mockImplementation();

const makeClient = (stored: string[], start = async () => {}) => {
  const listeners: Record<string, (value?: unknown) => void> = {};
  const client = {
    on: (event: string, listener: () => void) => {
      listeners[event] = listener;
    },
    start,
    isEnabled: (name: string) => stored.includes(name),
    getVariant: () => ({ name: 'newauthflow', enabled: true }),
    getAllToggles: () => stored,
    getContext: () => ({ appName: 'app', environment: 'default', properties: {} }),
    setContextField: jest.fn(),
    updateContext: jest.fn(),
  };
  return { client: client as unknown as FlagClient, listeners };
};

test('flags kept from the last start are there without any answer of the service', async () => {
  const { client, listeners } = makeClient(['FEAT_PET_PARENTS']);
  const storage = new UnleashFeatureStorage(client);
  const listener = jest.fn();
  storage.on('update', listener);
  await storage.startUnleash({ marketplace: 'uk' });
  // By the store's version the service tells who has to update.
  expect(client.setContextField).toHaveBeenCalledWith('appVersion', Config.MARKETING_VERSION);
  expect(storage.getFeatureFlags()).toMatchObject({
    FEAT_PET_PARENTS: 'true',
    FEAT_DEPOSITS_ENABLED_RN: 'false',
  });
  expect(trackExperiment).toHaveBeenCalledWith('EXP_NEW_AUTH_FLOW', 'newauthflow');
  listeners.update?.();
  storage.off('update', listener);
  listeners.update?.();
  expect(listener).toHaveBeenCalledTimes(2);
});

test('a request that stalls holds no later one up', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  Object.assign(Config, { UNLEASH_API_URL: 'http://flags/', UNLEASH_API_KEY: 'key' });
  const toggles = [{ name: 'FEAT_MAINTENANCE_SCREEN_ENABLED_RN', enabled: true, variant: {} }];
  const answer = { ok: true, status: 200, headers: new Headers(), json: async () => ({ toggles }) };
  globalThis.fetch = jest.fn(async () => answer as Response).mockReturnValueOnce(new Promise(() => {}));
  const storage = UnleashFeatureStorage.getInstance();
  storage.startUnleash({ marketplace: 'uk' });
  await jest.advanceTimersByTimeAsync(30_000 + 180_000);
  jest.useRealTimers();
  expect(storage.getFeatureFlags().FEAT_MAINTENANCE_SCREEN_ENABLED_RN).toBe('true');
});

test('a client that cannot start is recorded and leaves every flag off', async () => {
  const failure = new Error('no');
  const { client } = makeClient([], () => Promise.reject(failure));
  const storage = new UnleashFeatureStorage(client);
  await storage.startUnleash({ marketplace: 'uk' });
  expect(recordError).toHaveBeenCalledWith(failure, 'UnleashInitializationError');
  expect(storage.getFeatureFlags()).toEqual({});
});

const known = { userId: 'u-1', currentTime: 'now', properties: { userEmail: 'a@b', package: 'mobile' } };

test.each([
  ['the same person changes nothing', known, { userId: 'u-1', userEmail: 'a@b' }, known],
  [
    'a sign-out takes the person out and leaves the rest',
    known,
    {},
    { currentTime: 'now', properties: { package: 'mobile' } },
  ],
  [
    'a new type of account is set',
    known,
    { userId: 'u-1', userEmail: 'a@b', userType: 'Breeder' },
    { ...known, properties: { ...known.properties, userType: 'Breeder' } },
  ],
])('%s', (_name, context, user, expected) => {
  const changed = withUser(context, user);
  expect(changed).toEqual(expected);
  expect(changed === context).toBe(expected === context);
});
