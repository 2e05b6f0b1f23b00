import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// Only the connection is of interest: no foreign server gets asked whether it can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

export type NetworkState = Pick<NetInfoState, 'isConnected'> & {
  type?: `${NetInfoState['type']}`;
  details?: { isConnectionExpensive: boolean; cellularGeneration?: string | null } | null;
};

/** Reports the state soon after subscribing and at every change. `null`: not known yet, counts as connected. */
export const subscribeToNetwork = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener(listener);
