const mockStore = new Map<string, string>();
jest.mock('@/platform/credentialStore', () => ({
  credentialStore: {
    getItem: async (key: string) => mockStore.get(key) ?? null,
    setItem: async (key: string, value: string) => mockStore.set(key, value),
    removeItem: async (key: string) => mockStore.delete(key),
  },
}));

type OpenBills = typeof import('./openBills').openBills;

/** Nothing is left of the last run but what the device has stored. */
const startApp = (): OpenBills => {
  jest.resetModules();
  return require('./openBills').openBills;
};

test('the last open payment outlives the app, also when another one is settled after it', async () => {
  const openBills = startApp();
  await openBills.keep('first', { token: 'first secret' });
  await openBills.keep('second', { token: 'second secret' });
  await openBills.close('first');
  expect(await openBills.find('first')).toBeUndefined();
  expect(await startApp().find('second')).toEqual({ token: 'second secret' });

  await openBills.close('second');
  expect(await startApp().find('second')).toBeUndefined();
  expect(mockStore.size).toBe(0);
});

test('after a day a payment is forgotten: its money may have been given back', async () => {
  const openBills = startApp();
  await openBills.keep('a foal', { token: 'secret' });
  jest.useFakeTimers({ now: Date.now() + 25 * 60 * 60 * 1000 });
  expect(await openBills.find('a foal')).toBeUndefined();
  expect(await startApp().find('a foal')).toBeUndefined();
  jest.useRealTimers();
});
