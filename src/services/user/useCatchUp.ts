import { onReturn } from '../network/onReturn';
import { useRefreshUser } from './useRefreshUser';

/** Reads the record anew for every screen: now, or else as soon as the connection is back. Never rejects. */
export const useCatchUp = () => {
  const refreshUser = useRefreshUser();
  const catchUp = (): ReturnType<typeof refreshUser> =>
    refreshUser().catch(() => {
      const end = onReturn(() => {
        end();
        catchUp();
      });
      return undefined;
    });
  return catchUp;
};
