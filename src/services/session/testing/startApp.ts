/*
 * Runs the real session modules against an API and two stores that live in memory. A device holds
 * what outlasts a process, while `startApp` discards the module registry, registers the mocks,
 * loads the modules and returns their exports along with a client. Starting twice with the same
 * device therefore gives fresh module state over the same stored entries and issued tokens.
 */
import { StandInApi } from './standInApi';

/** A store of the device that can refuse. It outlives the app's process. */
export class StandInStore {
  entries = new Map<string, string>();
  /**
   * How many of the coming writes and removals fail. Each failure uses one up: with 2, the next
   * two reject and the third goes through. Reads don't count.
   */
  refusals = 0;

  private turn() {
    if (this.refusals === 0) return;
    this.refusals -= 1;
    throw new Error('The store refuses');
  }
  getItem = async (key: string) => this.entries.get(key) ?? null;
  setItem = async (key: string, value: string) => {
    // Comes before the change, so a refused write leaves the old entry as it was.
    this.turn();
    this.entries.set(key, value);
  };
  removeItem = async (key: string) => {
    this.turn();
    this.entries.delete(key);
  };
}

export type Device = { api: StandInApi; credentials: StandInStore; plain: StandInStore };

export const makeDevice = (): Device => ({
  api: new StandInApi(),
  credentials: new StandInStore(),
  plain: new StandInStore(),
});

/** Starts the session layer anew, as a new process of the app would, with only the device's ports replaced. */
export const startApp = ({ api, credentials, plain }: Device) => {
  // Without this, `require` would hand back the modules of an earlier start, with their state and
  // their old mocks.
  jest.resetModules();
  jest.doMock('@/platform/credentialStore', () => ({ credentialStore: credentials }));
  jest.doMock('@/platform/keyValueStore', () => ({ keyValueStore: plain }));
  const payments = { resetPaymentSheetCustomer: jest.fn(async () => {}) };
  jest.doMock('@/platform/payments', () => ({ payments }));

  // These are `require` calls because `doMock` affects only modules loaded after it; static
  // imports would have been loaded before it ran.
  const load = {
    client: require('../../graphql/initApolloClient') as typeof import('../../graphql/initApolloClient'),
    apollo: require('@apollo/client') as typeof import('@apollo/client'),
    storage: require('../MobileAuthTokenStorage') as typeof import('../MobileAuthTokenStorage'),
    start: require('../startSession') as typeof import('../startSession'),
    restore: require('../restoreSession') as typeof import('../restoreSession'),
    refresh: require('../refreshSession') as typeof import('../refreshSession'),
    end: require('../endSession') as typeof import('../endSession'),
    steps: require('../sessionEndSteps') as typeof import('../sessionEndSteps'),
    revoke: require('../revokeHandler') as typeof import('../revokeHandler'),
    logger: require('../../logger/logger') as typeof import('../../logger/logger'),
  };
  // After loading: the runtime puts its own in place.
  globalThis.fetch = api.fetch as typeof fetch;
  // Keeps only the names given to `recordError`, in the order of the calls.
  const records: string[] = [];
  load.logger.logger.recordError = (_error, name) => {
    records.push(String(name));
  };

  const client = load.client.initApolloClient('https://api.example/');
  const storage = load.storage.MobileAuthTokenStorage.getInstance();
  const query = load.apollo.gql`query Me($n: Int) { me(n: $n) { id } }`;
  const mutation = load.apollo.gql`mutation CloseMyAccount { closeMyAccount }`;
  return {
    client,
    storage,
    records,
    payments,
    ...load.start,
    ...load.restore,
    ...load.refresh,
    ...load.end,
    ...load.steps,
    ...load.revoke,
    /** Asks the API who the user is, and yields the id. */
    askWho: async (n = 0): Promise<string | undefined> => {
      // Reading past the cache makes the call reach the API. By default Apollo merges equal
      // queries that are under way, so parallel calls need different values of `n` to be separate
      // requests.
      const { data } = await client.query<{ me?: { id: string } }>({
        query,
        variables: { n },
        fetchPolicy: 'network-only',
      });
      return data?.me?.id;
    },
    closeAccount: () => client.mutate({ mutation }),
  };
};

/**
 * Starts all runs before any is awaited, with indexes from 0. The results keep that order, and the
 * first rejection rejects the whole.
 */
export const many = <TResult>(count: number, run: (index: number) => Promise<TResult>) =>
  Promise.all(Array.from({ length: count }, (_, index) => run(index)));

/** Lets everything that is ready run. */
export const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
