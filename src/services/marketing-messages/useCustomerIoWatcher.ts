import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import { identifyTokenUser } from './reidentifyUser';
import { throttle } from './throttle';

const period = 5000;

/** Identifies again at every return to the app: the push permission may have changed meanwhile. */
export const useCustomerIoWatcher = () => {
  useEffect(() => {
    const identify = throttle(identifyTokenUser, period);
    identify.call();
    const unsubscribe = appState.onChange((state) => {
      if (state === 'active') identify.call();
    });
    return () => {
      unsubscribe();
      identify.cancel();
    };
  }, []);
};
