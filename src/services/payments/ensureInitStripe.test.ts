import type { PaymentSettings } from '@/platform/PaymentService';

type Step = 'pet-payments' | 'pay-by-pin';

const mockSite = {
  petPayments: { isEnabled: true },
  payByPin: undefined as { isEnabled: boolean } | undefined,
};
let mockKeys: string[] = [];
let mockRunning = 0;
jest.mock('@/sites/index', () => ({ marketplace: mockSite }));
jest.mock('@/platform/payments', () => ({
  payments: {
    initStripe: async ({ publishableKey }: PaymentSettings) => {
      if (mockRunning > 0) throw new Error('Two initialisations at once');
      mockRunning += 1;
      await Promise.resolve();
      mockRunning -= 1;
      mockKeys.push(publishableKey);
    },
  },
}));

const run = async (steps: Step[], pinKey: string, isAtOnce: boolean) => {
  mockKeys = [];
  await jest.isolateModulesAsync(async () => {
    const { Config } = require('@/config/Config') as typeof import('@/config/Config');
    Object.assign(Config, {
      STRIPE_PUBLISHABLE_KEY_PET_PAYMENTS: 'pet',
      STRIPE_PUBLISHABLE_KEY_PAY_BY_PIN: pinKey,
    });
    const { ensureInitStripe } = require('./ensureInitStripe') as typeof import('./ensureInitStripe');
    if (isAtOnce) await Promise.all(steps.map(ensureInitStripe));
    else for (const step of steps) await ensureInitStripe(step);
  });
  return mockKeys;
};

beforeAll(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

test.each<[string, Step[], string, boolean, string[]]>([
  ['callers at once share one run', ['pet-payments', 'pet-payments'], 'pin', true, ['pet']],
  [
    'the types take turns',
    ['pet-payments', 'pay-by-pin', 'pet-payments'],
    'pin',
    false,
    ['pet', 'pin', 'pet'],
  ],
  ['runs for two types never overlap', ['pet-payments', 'pay-by-pin'], 'pin', true, ['pet', 'pin']],
  ['without a key of its own the PIN uses what stands', ['pet-payments', 'pay-by-pin'], '', false, ['pet']],
  ['without a key of its own a first PIN takes the other', ['pay-by-pin'], '', false, ['pet']],
])('%s', async (_name, steps, pinKey, isAtOnce, keys) => {
  expect(await run(steps, pinKey, isAtOnce)).toEqual(keys);
});

test.each([
  ['neither', false, []],
  ['only PIN payments', true, ['pin']],
])('a site with %s starts no more than it needs', async (_name, isEnabled, keys) => {
  Object.assign(mockSite, { petPayments: { isEnabled: false }, payByPin: { isEnabled } });
  expect(await run(['pet-payments', 'pay-by-pin'], 'pin', false)).toEqual(keys);
});
