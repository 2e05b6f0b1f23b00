import type { PushMessage } from './PushService';

export type PushPermissionStatus = 'granted' | 'denied' | 'notDetermined';
export type MarketingMessageSettings = { cdpApiKey: string; siteId: string; region: string };
export type MarketingMessageProfile = { userId: string; traits: Record<string, string> };

/** The marketing-messaging service, which also knows whether push notifications are allowed. */
export type MarketingMessageService = {
  initialize: (settings: MarketingMessageSettings) => Promise<void>;
  identify: (profile: MarketingMessageProfile) => Promise<void>;
  clearIdentify: () => Promise<void>;
  registerDeviceToken: (token: string) => Promise<void>;
  /** Hands on a push, which may be one of this service's own. */
  receivePush: (message: PushMessage, isInBackground: boolean) => Promise<void>;
  getPushPermissionStatus: () => Promise<PushPermissionStatus>;
  showPromptForPushNotifications: (options: {
    ios: { sound: boolean; badge: boolean };
  }) => Promise<PushPermissionStatus>;
};
