import { type IContext, type IVariant, UnleashClient } from 'unleash-proxy-client';

export type FlagContext = Omit<IContext, 'appName' | 'environment'>;
export type FlagVariant = IVariant;
export type FlagStorage = {
  save: (name: string, data: unknown) => Promise<void>;
  get: (name: string) => Promise<unknown>;
};
export type FlagClient = Pick<
  UnleashClient,
  | 'on'
  | 'start'
  | 'isEnabled'
  | 'getVariant'
  | 'getAllToggles'
  | 'getContext'
  | 'setContextField'
  | 'updateContext'
>;
type Settings = {
  url: string;
  clientKey: string;
  refreshInterval: number;
  storageProvider: FlagStorage;
  /** As the global one, of whose answers the client needs these. */
  fetch: (
    ...request: Parameters<typeof fetch>
  ) => Promise<Pick<Response, 'ok' | 'status' | 'headers' | 'json'>>;
};

/** The flag service's client: small, and the same on the phone and in the browser. */
export const createFlagClient = (settings: Settings): FlagClient =>
  new UnleashClient({ ...settings, appName: 'meridane-feature-toggles' });
