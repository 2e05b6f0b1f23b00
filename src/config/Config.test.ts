import type { keyValueStore } from '@/platform/keyValueStore';

const record = {
  ENVIRONMENT: 'staging',
  TARGET_DOMAIN: 'olvane',
  PUBLIC_API_URL: 'https://staging.example/',
  CONFIG_OVERRIDES: JSON.stringify({
    live: { ENVIRONMENT: 'production', PUBLIC_API_URL: 'https://live.example/' },
  }),
};

type Store = typeof keyValueStore;

/** A start of the app; what one start stores, the next one reads. */
const start = (entries: Map<string, string>, changes: Partial<typeof record> = {}) => {
  jest.resetModules();
  const store: Store = {
    getItem: async (key) => entries.get(key) ?? null,
    setItem: async (key, value) => void entries.set(key, value),
    removeItem: async (key) => void entries.delete(key),
  };
  jest.doMock('@/platform/buildRecord', () => ({ readBuildRecord: () => ({ ...record, ...changes }) }));
  jest.doMock('@/platform/nativeBuildConfig', () => ({
    readNativeBuildConfig: () => ({ TARGET_DOMAIN: 'native', NATIVE_ONLY: 'kept' }),
  }));
  jest.doMock('@/platform/keyValueStore', () => ({ keyValueStore: store }));
  return require('./Config') as typeof import('./Config');
};

test('a chosen server holds from the next start on, and the site stays', async () => {
  const entries = new Map<string, string>();
  const first = start(entries);
  expect(first.Config).toMatchObject({ TARGET_DOMAIN: 'olvane', NATIVE_ONLY: 'kept' });
  expect(first.Config).not.toHaveProperty('CONFIG_OVERRIDES');
  expect(first.availableConfigs).toEqual(['olvane-staging', 'live']);
  await first.setCurrentConfigName('live');
  expect(first.Config.PUBLIC_API_URL).toBe('https://staging.example/');

  const next = start(entries);
  await next.prepareConfig();
  expect(next.Config).toMatchObject({ PUBLIC_API_URL: 'https://live.example/', TARGET_DOMAIN: 'olvane' });
  expect([next.getCurrentConfigName(), next.originalConfigName]).toEqual(['live', 'olvane-staging']);
  // The way back stays open.
  expect([next.isProdEnvironment(), next.shouldAllowEnvironmentChange()]).toEqual([true, true]);
});

test.each([
  ['in a production build', 'live', { ENVIRONMENT: 'production' }],
  ['that is unknown', 'toString', {}],
])('a stored name %s changes nothing', async (_name, name, changes) => {
  const app = start(new Map([['config--current-config-name', name]]), changes);
  await app.prepareConfig();
  expect(app.Config.PUBLIC_API_URL).toBe('https://staging.example/');
  expect(app.getCurrentConfigName()).toBe(app.originalConfigName);
});
