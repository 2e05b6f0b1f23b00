import { useUser } from '@/services/user/useUser';

/** Whether this person hears of new messages before opening the chat. */
export const useIsEligibleForLiveUpdates = ({ isAuthorized }: { isAuthorized: boolean }) => {
  const { user } = useUser();
  return {
    isEligibleForLiveUpdates: isAuthorized && Boolean(user?.isEligibleForLiveChatUpdates),
    userId: isAuthorized ? user?.id : undefined,
  };
};
