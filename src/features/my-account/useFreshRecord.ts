import { useEffect, useEffectEvent, useState } from 'react';
import { useUser } from '@/services/user/useUser';

/**
 * Reads the own record anew when a screen opens: it may have been changed on the web site, and nobody should rewrite
 * what no longer stands there. Tells when this has ended, well or not.
 */
export const useFreshRecord = () => {
  const [isFresh, setIsFresh] = useState(false);
  const { refreshUser } = useUser();
  const refresh = useEffectEvent(() => {
    refreshUser()
      .catch(() => {
        // The record at hand is shown as it is.
      })
      .finally(() => setIsFresh(true));
  });
  useEffect(() => refresh(), []);
  return isFresh;
};
