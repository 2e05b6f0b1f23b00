import { useContext } from 'react';
import { UserStateContext } from '@/services/user/userContexts';

/** Whether this person hears of new messages before opening the chat. */
export const useIsEligibleForLiveUpdates = ({ isAuthorized }: { isAuthorized: boolean }) => {
  const { user } = useContext(UserStateContext);
  return {
    isEligibleForLiveUpdates: isAuthorized && Boolean(user?.isEligibleForLiveChatUpdates),
    userId: isAuthorized ? user?.id : undefined,
  };
};
