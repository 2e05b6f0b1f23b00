import { PermissionsAndroid, Platform } from 'react-native';
import { messaging } from './messaging';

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
  messaging.initialize({ cdpApiKey: 'key', siteId: 'site', region: 'EU' });
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(33);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  expect(await messaging.getPushPermissionStatus()).toBe('granted');
  expect(await messaging.getPushPermissionStatus()).toBe('denied');
  expect(mockSteps).toEqual([]);
  await messaging.receivePush({}, true);
  await messaging.receivePush({}, true);
  expect(mockSteps).toEqual(['initialize in the EU', 'push', 'push']);
});
