import { noteSent } from './sentToServices';
import type { UpdateService } from './UpdateService';

/** A page is as new as its server: there is nothing to install. */
export const updates: UpdateService = {
  sync: async (settings) => {
    noteSent('updates', 'sync', settings);
    return 'upToDate';
  },
  getUpdateMetadata: () => undefined,
};
