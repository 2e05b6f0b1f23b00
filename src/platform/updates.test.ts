import * as Updates from 'expo-updates';
import { updates } from './updates';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(async () => {}),
}));
jest.mock('./appState', () => ({ appState: { onChange: () => () => {} } }));

test.each([
  ['of a server of one’s own', { mandatory: true }, 1],
  ['of the hosted service', { expoClient: { extra: { mandatory: true } } }, 1],
  ['that may wait', { expoClient: { extra: { mandatory: false } } }, 0],
])('an update %s', async (_name, extra, restarts) => {
  jest.mocked(Updates.reloadAsync).mockClear();
  const found = { isAvailable: true, isRollBackToEmbedded: false, manifest: { extra } };
  jest.mocked(Updates.checkForUpdateAsync).mockResolvedValue(found as never);
  await updates.sync({ installMode: 'onNextResume', mandatoryInstallMode: 'immediate' });
  expect(Updates.reloadAsync).toHaveBeenCalledTimes(restarts);
});
