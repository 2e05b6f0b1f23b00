import { PermissionsAndroid, Platform } from 'react-native';
import { marketingMessages } from './marketingMessages';

const mockSteps: string[] = [];
jest.mock('./startIsOver', () => ({ startIsOver: () => new Promise(() => {}) }));
jest.mock('customerio-reactnative', () => ({
  PushClickBehaviorAndroid: {},
  CioRegion: { US: 'US', EU: 'EU' },
  CustomerIO: {
    initialize: async ({ region }: { region: string }) => mockSteps.push(`initialize in the ${region}`),
    pushMessaging: { onBackgroundMessageReceived: async () => mockSteps.push('push') },
  },
}));

test('a push that starts the app finds the kit set up, and the permission is known without it', async () => {
  marketingMessages.initialize({ cdpApiKey: 'key', siteId: 'site', region: 'EU' });
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(33);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  expect(await marketingMessages.getPushPermissionStatus()).toBe('granted');
  expect(await marketingMessages.getPushPermissionStatus()).toBe('denied');
  expect(mockSteps).toEqual([]);
  await marketingMessages.receivePush({}, true);
  await marketingMessages.receivePush({}, true);
  expect(mockSteps).toEqual(['initialize in the EU', 'push', 'push']);
});
