export const InputPlatform = {
  System: 'System',
  AdminPanel: 'Admin Panel',
  Scheduler: 'Scheduler',
  WebDesktop: 'Web - Desktop',
  WebMobile: 'Web - Mobile',
  MobileAppAndroid: 'App - Android',
  MobileAppiOS: 'App - iOS',
} as const;
export type InputPlatform = (typeof InputPlatform)[keyof typeof InputPlatform];

export const mobilePlatforms: readonly InputPlatform[] = [
  InputPlatform.MobileAppAndroid,
  InputPlatform.MobileAppiOS,
];
export const webPlatforms: readonly InputPlatform[] = [
  InputPlatform.AdminPanel,
  InputPlatform.WebDesktop,
  InputPlatform.WebMobile,
];
