import { useEffect, useState } from 'react';
import type { AuthMethod } from './AuthMethod';
import { lastAuthMethodStorage } from './lastAuthMethodStorage';

export const LAST_AUTH_METHOD_DELAY = 300;

/** Read once, when the screen opens. The badge follows a moment later, so that it is seen to appear. */
export const useLastAuthMethod = () => {
  const [lastAuthMethod, setLastAuthMethod] = useState<AuthMethod | null>(null);
  const [showBadge, setShowBadge] = useState(false);

  useEffect(() => {
    let isShown = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    lastAuthMethodStorage.getItem().then((method) => {
      if (!isShown) return;
      setLastAuthMethod(method);
      if (method) timer = setTimeout(() => setShowBadge(true), LAST_AUTH_METHOD_DELAY);
    });
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, []);

  return { lastAuthMethod, showBadge };
};
