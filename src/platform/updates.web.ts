import { keepInOutbox } from './outbox';
import type { UpdateService } from './UpdateService';

/** A page is as new as its server: there is nothing to install. */
export const updates: UpdateService = {
  sync: async (settings) => {
    keepInOutbox('updates', 'sync', settings);
    return 'upToDate';
  },
  getUpdateMetadata: () => undefined,
};
