import { Config } from '@/config/Config';
import type { PushPermissionStatus } from '@/platform/MarketingMessageService';
import { marketingMessages } from '@/platform/marketingMessages';
import { push } from '@/platform/push';
import { claimPushToken } from '@/services/push/pushToken';
import { watchSession } from '@/services/session/watchSession';

type Identification = {
  email: string;
  id: string;
  onTokenRegistrationSuccess?: (token: string) => void;
  onTokenRegistrationError?: (error: Error) => void;
};

/** Tells the marketing-messaging service who uses the device, and only when something changed. */
class CustomerIOManager {
  initialized = false;
  lastEmail = '';
  lastId = '';
  lastNotificationsResult?: PushPermissionStatus;
  private started: Promise<void> = Promise.resolve();
  /** The kit has forgotten whoever signed out last. */
  private forgotten: Promise<void> = Promise.resolve();
  private running?: { key: string; result: Promise<void> };

  /** Without a key the service stays off. */
  initialize() {
    const { CUSTOMER_IO_CDP_API_KEY: cdpApiKey, CUSTOMER_IO_SITE_ID: siteId } = Config;
    const { CUSTOMER_IO_REGION: region } = Config;
    if (this.initialized || !cdpApiKey) return;
    this.initialized = true;
    this.started = marketingMessages.initialize({ cdpApiKey, siteId, region });
    // Whoever identifies gets the failure.
    this.started.catch(() => {});
  }

  /** Those who ask while it runs get that one. */
  async identifyIfNeeded(identification: Identification) {
    if (!this.initialized) return;
    const { email, id } = identification;
    const isSameSession = watchSession();

    const status = await marketingMessages.getPushPermissionStatus();
    const isKnown = email === this.lastEmail && id === this.lastId && status === this.lastNotificationsResult;
    if (isKnown || !isSameSession()) return;

    const key = [email, id, status].join();
    if (this.running?.key !== key) {
      const result = this.identify(identification, status, isSameSession).finally(() => {
        if (this.running?.result === result) this.running = undefined;
      });
      this.running = { key, result };
    }
    await this.running.result;
  }

  private async identify(
    identification: Identification,
    status: PushPermissionStatus,
    isSameSession: () => boolean,
  ) {
    const { email, id } = identification;
    await this.started;
    // A sign-out at the start waits for the kit as well, and would make it forget this person.
    await this.forgotten;
    if (!isSameSession()) return;
    await marketingMessages.identify({ userId: email, traits: { userId: id, email } });
    if (!isSameSession()) return;
    this.lastEmail = email;
    this.lastId = id;
    this.lastNotificationsResult = status;
    if (status === 'granted') await this.registerDevice(identification, isSameSession);
  }

  clearLastIdentifiedUserCache() {
    this.lastEmail = '';
    this.lastId = '';
    this.lastNotificationsResult = undefined;
    this.running = undefined;
  }

  /** A service that never started knows nobody. */
  async logoutUser() {
    const leaving = this.started.then(
      () => (this.initialized ? marketingMessages.clearIdentify() : undefined),
      () => undefined,
    );
    this.forgotten = leaving.catch(() => {});
    await leaving;
  }

  private async registerDevice(
    { onTokenRegistrationSuccess, onTokenRegistrationError }: Identification,
    isSameSession: () => boolean,
  ) {
    try {
      await claimPushToken();
      // The kit may still hold one that has been replaced.
      const token = await push.getToken();
      if (!isSameSession()) return;
      await marketingMessages.registerDeviceToken(token);
      onTokenRegistrationSuccess?.(token);
    } catch (error) {
      onTokenRegistrationError?.(error instanceof Error ? error : new Error(String(error)));
    }
  }
}

export const customerIOManager = new CustomerIOManager();
