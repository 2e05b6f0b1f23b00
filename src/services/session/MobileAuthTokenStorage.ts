export type AuthToken = { token: string; refreshToken: string };

type Listener = () => void;

/** Holds the session's token pair for the whole process. */
export class MobileAuthTokenStorage {
  private static instance?: MobileAuthTokenStorage;
  private pair?: AuthToken;
  private listeners: Listener[] = [];

  static getInstance() {
    MobileAuthTokenStorage.instance ??= new MobileAuthTokenStorage();
    return MobileAuthTokenStorage.instance;
  }

  getAuthToken() {
    return this.pair;
  }

  async setAuthToken(pair: AuthToken | undefined) {
    this.pair = pair;
    for (const listener of [...this.listeners]) listener();
  }

  addUpdateEventListener(listener: Listener) {
    this.listeners.push(listener);
    return listener;
  }

  removeUpdateEventListener(listener: Listener) {
    const index = this.listeners.indexOf(listener);
    if (index >= 0) this.listeners.splice(index, 1);
  }
}
