/** The number on the app's icon. */
export const setAppIconBadge = async (count: number) => {
  const { default: notifee } = await import('@notifee/react-native');
  await notifee.setBadgeCount(count);
};
