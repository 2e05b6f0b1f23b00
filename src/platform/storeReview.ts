const loadKit = () => import('expo-store-review');

/** The store's own sheet for ratings. The store decides whether it really shows. */
export const storeReview = {
  isAvailable: async () => (await loadKit()).isAvailableAsync(),
  request: async () => (await loadKit()).requestReview(),
};
