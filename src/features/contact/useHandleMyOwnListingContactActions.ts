import type { useNotification } from '@/mobile-ui-library/toast/useNotification';

type Options = { notifications: Pick<ReturnType<typeof useNotification>, 'errorNotification'> };

/** What people read who try to reach themselves. */
export const useHandleMyOwnListingContactActions = ({ notifications: { errorNotification } }: Options) => ({
  handlePhoneButtonClick: () => errorNotification('common:cannotCallYourself'),
  handleMessageButtonClick: () => errorNotification('common:cannotMessageYourself'),
});
