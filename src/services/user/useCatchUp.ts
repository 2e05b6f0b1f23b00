import { onReturn } from '../network/onReturn';
import { useRefreshUser } from './useRefreshUser';

/** Reads the record anew for every screen: now, or else as soon as the connection is back. Never rejects. */
export const useCatchUp = () => {
  const refreshUser = useRefreshUser();
  return () =>
    refreshUser().catch(() => {
      const end = onReturn(() => {
        end();
        refreshUser().catch(() => undefined); // the next screen asks again
      });
      return undefined;
    });
};
