import { marketplace } from '@/sites/index';
import { type FlagMap, UnleashFeatureStorage } from './UnleashFeatureStorage';

class MobileFeatureStorage {
  remoteFeatureFlags: FlagMap = {};

  get unleashStorage() {
    return UnleashFeatureStorage.getInstance();
  }

  init() {
    return this.unleashStorage.startUnleash({ marketplace: marketplace.platform });
  }

  async updateFeatureFlags() {
    this.remoteFeatureFlags = this.unleashStorage.getFeatureFlags();
    return this.remoteFeatureFlags;
  }

  getFeatureFlags() {
    return this.remoteFeatureFlags;
  }
}

export const FeatureStorage = new MobileFeatureStorage();
