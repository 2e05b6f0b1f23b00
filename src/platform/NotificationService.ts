export type ShownNotification = {
  title: string;
  body: string;
  /** Comes back with the press. */
  data: Record<string, string>;
  channelId: string;
  /** For the app's icon, where the system takes the number from the notification. */
  badgeCount?: number;
};

/** What happened to a notification that shows. The kits' own are among them. */
export type NotificationEvent = {
  type: number;
  detail: {
    notification?: { id?: string; data?: Record<string, unknown>; android?: { channelId?: string } };
    /** The button that was pressed. */
    pressAction?: { id: string };
  };
};

/** Notifications that the app itself shows. */
export type NotificationService = {
  createChannel: (channel: { id: string; name: string }) => Promise<string>;
  display: (notification: ShownNotification) => Promise<void>;
  /** Takes back all that still show. */
  removeShown: () => Promise<void>;
  isPress: (event: NotificationEvent) => boolean;
  onForegroundEvent: (listener: (event: NotificationEvent) => void) => () => void;
  onBackgroundEvent: (handler: (event: NotificationEvent) => Promise<void>) => void;
  /** The one whose press has started the app. */
  getInitial: () => Promise<NotificationEvent['detail']['notification']>;
};
