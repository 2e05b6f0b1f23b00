import { useState } from 'react';
import { ROOT_ROUTE } from '@/navigation/routes';
import { useRedirect } from '@/navigation/useRedirect';
import { useRequestPushNotifications } from '@/services/permissions/useRequestPushNotifications';
import { useAuth } from '@/services/session/useAuth';
import { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { sendSaveSearchCtaClickedAmplitudeEvent } from './saveSearchEvents';

/** The system's question must not come over the dialog that is still going away. */
const PERMISSION_DELAY = 500;

/**
 * What every control that saves a search does: `<SaveSearchModal {...saveSearchModal} />` stands beside it, and a press
 * calls `saveSearch`.
 */
export const useSaveSearchButton = () => {
  const [visible, setIsVisible] = useState(false);
  const { filters } = useListingsSearchCriteria();
  const { isAuthorized } = useAuth();
  const { welcomePageRedirect } = useRedirect();
  const requestPushNotifications = useRequestPushNotifications();

  const saveSearch = () => {
    sendSaveSearchCtaClickedAmplitudeEvent({ filters });
    if (isAuthorized) return setIsVisible(true);
    welcomePageRedirect({
      previousRoute: ROOT_ROUTE.Filters,
      ostrell_source: AuthOstrellSource.SavedSearch,
    });
  };

  const hide = () => setIsVisible(false);
  const finish = () => {
    hide();
    setTimeout(requestPushNotifications, PERMISSION_DELAY);
  };
  return { saveSearch, saveSearchModal: { visible, onCancel: hide, onSuccess: finish } };
};
