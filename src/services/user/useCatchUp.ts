import { onReturn } from '../network/onReturn';
import { watchSession } from '../session/watchSession';
import { useRefreshUser } from './useRefreshUser';

/** Reads the record anew for every screen: now, or else as soon as the connection is back. Never rejects. */
export const useCatchUp = () => {
  const refreshUser = useRefreshUser();
  const catchUp = (): ReturnType<typeof refreshUser> => {
    const isCurrent = watchSession();
    return refreshUser().catch(() => {
      const end = onReturn(() => {
        end();
        if (isCurrent()) catchUp();
      });
      return undefined;
    });
  };
  return catchUp;
};
