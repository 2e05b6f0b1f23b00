import { calls } from '@/platform/calls';
import { t } from '@/translations/i18n';

/**
 * The notification of a call that comes by push, and the way to the call from there. Its sound and its icon stand in
 * `platform/calls.ts`.
 */
export const setPushConfig = () =>
  calls.setPushSettings({
    channel: { id: 'stream_incoming_call', name: 'Incoming call notifications' },
    texts: {
      getTitle: (userName) => t('videoCall:stream.incomingCallNotification.title', { userName }),
      getBody: () => t('videoCall:stream.incomingCallNotification.body'),
    },
    getAccess: async () => (await import('./notifications/getCallAccess')).getCallAccess(),
  });
