import { keepInOutbox } from './outbox';

/** The store's own sheet for ratings. The store decides whether it really shows. */
export const storeReview = {
  isAvailable: async () => true,
  request: async () => keepInOutbox('store', 'requestReview'),
};
