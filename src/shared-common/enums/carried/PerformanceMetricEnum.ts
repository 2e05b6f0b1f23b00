export const PerformanceMetricEnum = {
  RefreshAds: 'business.ads.refreshAds',
  AdTechScriptsLoaded: 'business.ads.adTechScriptsLoaded',
  AdsTargetingReady: 'business.ads.adsTargetingReady',
  CookieConsentReady: 'business.ads.cookieConsentReady',
  ChatPageEnter: 'business.chat.chatPageEnter',
  ChatPageLoaded: 'business.chat.chatPageLoaded',
  ChatInitialized: 'business.chat.chatInitialized',
  ChatConversationsLoaded: 'business.chat.chatConversationsLoaded',
  ChatMessagesLoaded: 'business.chat.chatMessagesLoaded',
  ChatLoading: 'business.chat.chatLoading',
  ChatInitialization: 'business.chat.chatInitialization',
  ChatConversationsLoading: 'business.chat.chatConversationsLoading',
  ChatMessagesLoading: 'business.chat.chatMessagesLoading',
} as const;
export type PerformanceMetricEnum = (typeof PerformanceMetricEnum)[keyof typeof PerformanceMetricEnum];
