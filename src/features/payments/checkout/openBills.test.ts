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

test('open payments outlive the app, and one that its buyer knows to be made does so for an hour', async () => {
  const openBills = startApp();
  await Promise.all([
    openBills.keep('first', { token: 'first secret' }),
    openBills.keep('second', { token: 'second secret' }),
  ]);
  await openBills.settle('first', { token: 'first secret' });
  for (const bills of [openBills, startApp()]) {
    expect(await bills.find('first')).toMatchObject({ bill: { token: 'first secret' }, isSettled: true });
    expect(await bills.find('second')).toMatchObject({ bill: { token: 'second secret' } });
  }
  jest.useFakeTimers({ now: Date.now() + 61 * 60 * 1000 });
  expect(await startApp().find('first')).toBeUndefined();
  expect(await startApp().find('second')).toBeDefined();
  jest.useRealTimers();
});

test('after a day a payment is forgotten: its money may have been given back', async () => {
  const openBills = startApp();
  await openBills.keep('a foal', { token: 'secret' });
  jest.useFakeTimers({ now: Date.now() + 25 * 60 * 60 * 1000 });
  expect(await openBills.find('a foal')).toBeUndefined();
  expect(await startApp().find('a foal')).toBeUndefined();
  jest.useRealTimers();
});

test('what an older version has stored is found', async () => {
  const payment = { openedAt: Date.now(), bill: { token: 'secret' } };
  mockStore.set('openBill', JSON.stringify({ subject: 'a pup', ...payment }));
  expect(await startApp().find('a pup')).toEqual(payment);
});

test('the store takes 2,048 bytes, and the latest payments go first', async () => {
  const openBills = startApp();
  for (let number = 1; number <= 9; number += 1) {
    await openBills.keep(`pup ${number}`, { token: 'ü'.repeat(150) });
  }
  expect(new TextEncoder().encode(mockStore.get('openBill')).length).toBeLessThanOrEqual(2048);
  expect(await openBills.find('pup 1')).toBeDefined();
  expect([await startApp().find('pup 1'), await startApp().find('pup 9')]).toEqual([
    undefined,
    expect.anything(),
  ]);
});

test('nobody else on the phone hears of a payment, and its buyer finds it again', async () => {
  const openBills = startApp();
  const { setPersonId } = require('@/services/session/person');
  setPersonId('Ann');
  await openBills.settle('a pup', { token: 'secret' });
  setPersonId('Ben');
  await openBills.keep('a kitten', { token: 'other secret' });
  expect(await openBills.find('a pup')).toBeUndefined();
  setPersonId('Ann');
  expect(await openBills.find('a pup')).toBeDefined();
  expect(await openBills.find('a kitten')).toBeUndefined();
});
