import * as Updates from 'expo-updates';
import { updates } from './updates';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(async () => {}),
}));
let mockTellState: (state: string) => void = () => {};
jest.mock('./appState', () => ({
  appState: {
    onChange: (listener: typeof mockTellState) => {
      mockTellState = listener;
      return () => {};
    },
  },
}));

const settings = { installMode: 'onNextResume', mandatoryInstallMode: 'immediate' } as const;
const find = (extra: object) => {
  const found = { isAvailable: true, isRollBackToEmbedded: false, manifest: { extra } };
  jest.mocked(Updates.checkForUpdateAsync).mockResolvedValue(found as never);
};

beforeEach(() => jest.mocked(Updates.reloadAsync).mockClear());

test.each([
  ['of a server of one’s own', { mandatory: true }, 1],
  ['of the hosted service', { expoClient: { extra: { mandatory: true } } }, 1],
  ['that may wait', { expoClient: { extra: { mandatory: false } } }, 0],
])('an update %s', async (_name, extra, restarts) => {
  find(extra);
  await updates.sync(settings);
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(restarts);
});

test('an update that waits for a payment, and is found again meanwhile, restarts the app once', async () => {
  find({ mandatory: true });
  let finishPayment = () => {};
  const paid = new Promise<void>((resolve) => {
    finishPayment = resolve;
  });
  const returns = [1, 2, 3].map(() => updates.sync(settings, () => paid));
  finishPayment();
  await Promise.all(returns);
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(1);
});

test('an update that may wait is taken at the first long enough return that finds nobody busy', async () => {
  find({ mandatory: false });
  let isBusy = true;
  await updates.sync({ ...settings, minimumBackgroundDuration: 60, mayRestart: () => !isBusy });
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  const comeBackAfter = async (seconds: number) => {
    mockTellState('background');
    now.mockReturnValue(Date.now() + seconds * 1000);
    mockTellState('active');
    await new Promise(process.nextTick);
    return jest.mocked(Updates.reloadAsync).mock.calls.length;
  };
  const restarts = [await comeBackAfter(60)];
  isBusy = false;
  restarts.push(await comeBackAfter(59), await comeBackAfter(60));
  expect(restarts).toEqual([0, 0, 1]);
  now.mockRestore();
});
