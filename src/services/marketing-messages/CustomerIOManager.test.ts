import { Config } from '@/config/Config';
import { marketingMessages } from '@/platform/marketingMessages';
import { push } from '@/platform/push';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { customerIOManager } from './CustomerIOManager';
import { throttle } from './throttle';

jest.mock('@/platform/marketingMessages', () => ({
  marketingMessages: {
    initialize: jest.fn(async () => {}),
    identify: jest.fn(async () => {}),
    clearIdentify: jest.fn(async () => {}),
    registerDeviceToken: jest.fn(async () => {}),
    getPushPermissionStatus: jest.fn(async () => 'denied'),
  },
}));
jest.mock('@/platform/push', () => ({ push: { getToken: jest.fn(async () => 'd-1') } }));
const service = jest.mocked(marketingMessages);
const person = { id: 'u-1', email: 'a@b' };

beforeAll(() => {
  Object.assign(Config, { CUSTOMER_IO_CDP_API_KEY: 'key' });
  customerIOManager.initialize();
});
beforeEach(() => {
  customerIOManager.clearLastIdentifiedUserCache();
  jest.clearAllMocks();
});

test('the same person is identified once, and again when push notifications get allowed', async () => {
  const onTokenRegistrationSuccess = jest.fn();
  const identify = () => customerIOManager.identifyIfNeeded({ ...person, onTokenRegistrationSuccess });
  await Promise.all([identify(), identify()]);
  await identify();
  expect(service.identify).toHaveBeenCalledTimes(1);
  expect(service.registerDeviceToken).not.toHaveBeenCalled();
  service.getPushPermissionStatus.mockResolvedValueOnce('granted');
  await identify();
  expect(service.identify).toHaveBeenCalledTimes(2);
  expect(onTokenRegistrationSuccess).toHaveBeenCalledWith('d-1');
});

test('a failed identification is tried again, a failed registration only told', async () => {
  const onTokenRegistrationError = jest.fn();
  service.identify.mockRejectedValueOnce(new Error('offline'));
  await expect(customerIOManager.identifyIfNeeded(person)).rejects.toThrow('offline');
  service.getPushPermissionStatus.mockResolvedValueOnce('granted');
  jest.mocked(push.getToken).mockRejectedValueOnce('no token');
  await customerIOManager.identifyIfNeeded({ ...person, onTokenRegistrationError });
  expect(onTokenRegistrationError).toHaveBeenCalledWith(new Error('no token'));
});

test('a sign-out during the identification keeps the device from the old profile', async () => {
  const running = customerIOManager.identifyIfNeeded(person);
  MobileAuthTokenStorage.getInstance().sessionNumber += 1;
  await running;
  expect(service.identify).not.toHaveBeenCalled();
  expect(customerIOManager.lastId).toBe('');
});

test('a sign-out before the kit has started forgets nobody who signed in after it', async () => {
  let start = () => {};
  const starting = new Promise<void>((resolve) => {
    start = resolve;
  });
  service.initialize.mockReturnValueOnce(starting);
  customerIOManager.initialized = false;
  customerIOManager.initialize();
  const left = customerIOManager.logoutUser();
  const identified = customerIOManager.identifyIfNeeded(person);
  await new Promise(process.nextTick);
  start();
  await Promise.all([left, identified]);
  const [clearing = 0] = service.clearIdentify.mock.invocationCallOrder;
  expect(service.identify.mock.invocationCallOrder[0]).toBeGreaterThan(clearing);
  expect(clearing).toBeGreaterThan(0);
});

test('calls close together run at once and once more at the end', () => {
  jest.useFakeTimers();
  const run = jest.fn();
  const throttled = throttle(run, 5000);
  throttled.call();
  throttled.call();
  throttled.call();
  expect(run).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(5000);
  expect(run).toHaveBeenCalledTimes(2);
  throttled.call();
  jest.advanceTimersByTime(4999);
  expect(run).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(60_000);
  expect(run).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
