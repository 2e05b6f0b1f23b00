let pending: string | undefined;

/** The conversation of a notification that was pressed while the app was in the background. */
export const setPendingChatNotificationOpen = (channelId?: string) => {
  pending = channelId;
};

export const getAndClearPendingChatNotificationOpen = () => {
  const channelId = pending;
  pending = undefined;
  return channelId;
};
