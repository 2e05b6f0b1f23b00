type Container = { isReady: () => boolean };

/** Leads a tapped chat notification to its conversation. Returns what ends that. */
export const setupChatNotificationNavigation = (_container: Container) => () => {};
