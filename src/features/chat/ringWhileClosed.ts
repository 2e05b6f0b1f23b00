import { calls } from '@/platform/calls';
import { t } from '@/translations/i18n';

/** How calls ring while the app isn't open. Kept until one does. */
export const setPushConfig = () =>
  calls.setPushSettings({
    channel: { id: 'stream_incoming_call', name: 'Incoming call notifications' },
    texts: {
      getTitle: (userName) => t('videoCall:stream.incomingCallNotification.title', { userName }),
      getBody: () => t('videoCall:stream.incomingCallNotification.body'),
    },
    getAccess: async () => (await import('./notifications/getCallAccess')).getCallAccess(),
  });
