import { subscribeToNetwork } from '@/platform/network';

/** Whether the device is connected, by the first report. It doesn't wait for a connection. */
export const waitUntilOnline = () =>
  new Promise<boolean>((resolve) => {
    const end = subscribeToNetwork(({ isConnected }) => {
      resolve(isConnected !== false);
      // The first report may come before the subscription is handed over.
      queueMicrotask(() => end());
    });
  });
