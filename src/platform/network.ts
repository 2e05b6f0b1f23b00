import NetInfo from '@react-native-community/netinfo';

export type NetworkState = { isConnected: boolean | null };

/** Reports the state soon after subscribing and at every change. `null`: not known yet, counts as connected. */
export const subscribeToNetwork = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(({ isConnected }) => listener({ isConnected }));
