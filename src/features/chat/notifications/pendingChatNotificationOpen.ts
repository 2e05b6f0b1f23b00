import type { ChatPress } from './ChatPress';

let pending: ChatPress | undefined;
const listeners = new Set<() => void>();

/** A press that came while the app was in the background. */
export const setPendingChatNotificationOpen = (press?: ChatPress) => {
  pending = press;
  for (const listener of [...listeners]) listener();
};

export const getAndClearPendingChatNotificationOpen = () => {
  const press = pending;
  pending = undefined;
  return press;
};

/** Android may tell of such a press when the app is in front already. Returns what ends that. */
export const onPendingChatNotificationOpen = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};
