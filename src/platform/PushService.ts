/** A message that the hosted services send to a device, whether or not the app runs. */
export type PushMessage = {
  data?: Record<string, unknown>;
  /** Present when the system has shown the message itself. */
  notification?: object;
};

type Listener<Value> = (value: Value) => void;

export type PushService = {
  /** Asks the person, unless they have answered before. */
  requestPermission: () => Promise<boolean>;
  /** Names this device to those who send pushes. */
  getToken: () => Promise<string>;
  /** Nothing that is sent to the old token arrives any more. */
  deleteToken: () => Promise<void>;
  onTokenRefresh: (listener: Listener<string>) => () => void;
  /** While the app is in the foreground. */
  onMessage: (listener: Listener<PushMessage>) => () => void;
  /** In the background, and in a run without screens that a push has started. */
  setBackgroundHandler: (handler: (message: PushMessage) => Promise<void>) => void;
};
