import { type FlagMap, UnleashFeatureStorage } from './UnleashFeatureStorage';

class MobileFeatureStorage {
  remoteFeatureFlags: FlagMap = {};

  get unleashStorage() {
    return UnleashFeatureStorage.getInstance();
  }

  init() {
    return this.unleashStorage.startUnleash({ marketplace: '' });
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
