import { noteSent } from './sentToServices';

/** The store's own sheet for ratings. The store decides whether it really shows. */
export const storeReview = {
  isAvailable: async () => true,
  request: async () => noteSent('store', 'requestReview'),
};
