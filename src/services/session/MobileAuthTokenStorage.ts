import { credentialStore } from '@/platform/credentialStore';
import { type KeyValueStore, keyValueStore } from '@/platform/keyValueStore';
import { makeTurns } from '@/shared-common/makeTurns';
import { setPersonId } from './person';
import { readTokenClaim } from './readTokenClaims';

export type AuthToken = { token: string; refreshToken: string };
export type UpdateListener = () => void;

export const TOKEN_KEY = 'token';
export const REFRESH_TOKEN_KEY = 'refreshToken';

const removeBoth = async (store: KeyValueStore) => {
  try {
    await store.removeItem(TOKEN_KEY);
  } finally {
    await store.removeItem(REFRESH_TOKEN_KEY);
  }
};

const readBoth = async (store: KeyValueStore): Promise<AuthToken | undefined> => {
  const token = await store.getItem(TOKEN_KEY);
  const refreshToken = await store.getItem(REFRESH_TOKEN_KEY);
  return token && refreshToken ? { token, refreshToken } : undefined;
};

/**
 * In this order: an app that is ended in between can still renew the pair, whose access token is the old one.
 * A refresh token on its own is what an interrupted sign-out leaves, and signs nobody in.
 */
const keepBoth = async ({ token, refreshToken }: AuthToken) => {
  await credentialStore.setItem(REFRESH_TOKEN_KEY, refreshToken);
  await credentialStore.setItem(TOKEN_KEY, token);
};

/** Holds the session's token pair for the whole process and keeps a copy on the device. */
export class MobileAuthTokenStorage {
  private static instance?: MobileAuthTokenStorage;
  private pair?: AuthToken;
  private readonly listeners: UpdateListener[] = [];
  /** One after the other, so that the device ends with what the memory holds. */
  private readonly inTurn = makeTurns();

  /** Raised when a session ends or another user's begins. Whoever waits for an answer compares it. */
  sessionNumber = 0;

  static getInstance(pair?: AuthToken) {
    if (!MobileAuthTokenStorage.instance) {
      MobileAuthTokenStorage.instance = new MobileAuthTokenStorage();
      if (pair) MobileAuthTokenStorage.instance.setAuthToken(pair).catch(() => {});
    }
    return MobileAuthTokenStorage.instance;
  }

  getAuthToken() {
    return this.pair;
  }

  /** The memory takes the value at once; the result settles when the device has it. */
  async setAuthToken(pair: AuthToken | undefined) {
    const isSameUser = pair && this.pair && userIdOf(pair) === userIdOf(this.pair);
    if (!isSameUser) this.sessionNumber += 1;
    this.pair = pair;
    setPersonId(pair && (userIdOf(pair) ?? 'unknown'));
    if (pair) {
      await this.inTurn(() => keepBoth(pair));
    } else {
      await this.clearTokenStorage();
    }
    this.notifyListeners();
  }

  addUpdateEventListener(listener: UpdateListener) {
    this.listeners.push(listener);
    return listener;
  }

  removeUpdateEventListener(listener: UpdateListener) {
    const index = this.listeners.indexOf(listener);
    if (index >= 0) this.listeners.splice(index, 1);
  }

  notifyListeners() {
    for (const listener of [...this.listeners]) listener();
  }

  /** Removes the device's copies, also those that older versions left in the plain store. */
  clearTokenStorage() {
    return this.inTurn(async () => {
      try {
        await removeBoth(credentialStore);
      } finally {
        await removeBoth(keyValueStore);
      }
    });
  }

  async reset() {
    const session = this.sessionNumber;
    try {
      await this.clearTokenStorage();
    } finally {
      // Someone may have signed in while the device was busy.
      if (this.sessionNumber === session) this.setAuthToken(undefined).catch(() => {});
    }
  }

  /** The pair that the device holds. Whatever an older version left in the plain store leaves it. */
  readStoredToken() {
    return this.inTurn(async () => {
      const kept = await readBoth(credentialStore);
      if (kept) {
        removeBoth(keyValueStore).catch(() => {});
        return kept;
      }
      const old = await readBoth(keyValueStore);
      if (!old) return undefined;
      await keepBoth(old);
      await removeBoth(keyValueStore);
      return old;
    });
  }

  /** Who is signed in on this device, also in a run that hasn't restored the session: a push may have begun it. */
  async readUserId() {
    const pair = this.sessionNumber > 0 ? this.pair : await this.readStoredToken();
    return pair && userIdOf(pair);
  }
}

const userIdOf = ({ token }: AuthToken) => readTokenClaim(token, 'id');
