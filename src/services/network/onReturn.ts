import { appState } from '@/platform/appState';
import { subscribeToNetwork } from '@/platform/network';

/** Told when the app comes to the front, or the network is there again: time to try once more what has failed. */
export const onReturn = (listener: () => void) => {
  let wasOffline = false;
  const endings = [
    appState.onChange((state) => {
      if (state === 'active') listener();
    }),
    subscribeToNetwork(({ isConnected }) => {
      const isBack = wasOffline && isConnected !== false;
      wasOffline = isConnected === false;
      // In the background it waits for the app to come to the front.
      if (isBack && appState.current() !== 'background') listener();
    }),
  ];
  return () => {
    for (const end of endings) end();
  };
};
