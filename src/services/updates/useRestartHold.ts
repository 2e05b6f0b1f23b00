import { useEffect } from 'react';
import { holdRestart } from './holdRestart';

/** No update restarts the app while a restart would lose something here. */
export const useRestartHold = (isBusy: boolean) => {
  useEffect(() => (isBusy ? holdRestart(() => true) : undefined), [isBusy]);
};
