import { makeRandomId } from './makeRandomId';
import type { PushMessage, PushService } from './PushService';
import { noteSent } from './sentToServices';

const KEY = 'pushToken';

/** No service pushes to a page: whoever tries one out sends it this event, with the message as `detail`. */
const listenFor = (event: 'push' | 'backgroundpush', listener: (message: PushMessage) => void) => {
  const hear = (sent: Event) => listener((sent as CustomEvent<PushMessage>).detail);
  addEventListener(event, hear);
  return () => removeEventListener(event, hear);
};

/** Every tab is a device of its own. */
export const push: PushService = {
  requestPermission: async () => true,
  getToken: async () => {
    const token = sessionStorage.getItem(KEY) ?? `browser-${makeRandomId()}`;
    sessionStorage.setItem(KEY, token);
    return token;
  },
  deleteToken: async () => {
    sessionStorage.removeItem(KEY);
    noteSent('push', 'deleteToken');
  },
  onTokenRefresh: () => () => {},
  onMessage: (listener) => listenFor('push', listener),
  setBackgroundHandler: (handler) => {
    listenFor('backgroundpush', handler);
  },
};
