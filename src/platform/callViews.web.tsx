import { createContext, type PropsWithChildren, useContext, useSyncExternalStore } from 'react';
import type { BrowserCall, BrowserCalls } from './browserCalls';
import type { Call, CallClient, CallProgress } from './Call';

const CallsContext = createContext<BrowserCalls | undefined>(undefined);
const OneCallContext = createContext<BrowserCall | undefined>(undefined);

type ProviderProps = PropsWithChildren<{ client: CallClient; language: string }>;

export const CallsProvider = ({ client, children }: ProviderProps) => (
  // The port has put it there.
  <CallsContext value={client.kit as BrowserCalls}>{children}</CallsContext>
);

const noCalls: BrowserCall[] = [];

export const useRingingCalls = (): BrowserCall[] => {
  const calls = useContext(CallsContext);
  return useSyncExternalStore(calls?.subscribe ?? (() => () => {}), calls?.getCalls ?? (() => noCalls));
};

/** What stands within reads and draws this call. */
export const OneCall = ({ call, children }: PropsWithChildren<{ call: Call }>) => {
  const own = useRingingCalls().find(({ id }) => id === call.id);
  return own ? <OneCallContext value={own}>{children}</OneCallContext> : null;
};

export const useOneCall = () => useContext(OneCallContext);

export const useCallProgress = (): CallProgress =>
  useOneCall() ?? { state: 'other', participants: 0, custom: {} };
