/** Logs an event to the marketing-tag service. */
export const logMarketingTag = async (name: string, parameters: Record<string, unknown>): Promise<void> => {
  const { getAnalytics, logEvent } = await import('@react-native-firebase/analytics');
  await logEvent(getAnalytics(), name, parameters);
};
