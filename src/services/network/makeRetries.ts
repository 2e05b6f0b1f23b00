import { onReturn } from './onReturn';

const RETRIES = 3;
const PAUSE = 3000;

/**
 * For what has to work in the end. Whoever waits after a failure is called back at the next return, and the first few
 * times after a growing pause, too: a request can also get lost in a network that stays. Gives what ends the wait.
 * Open pages don't need it: `tryAgainOnReturn` loads them.
 */
export const makeRetries = () => {
  let count = 0;
  return (retry: () => void) => {
    const retryAs = (next: number) => {
      count = next;
      retry();
    };
    const endReturn = onReturn(() => retryAs(0));
    const timer = count < RETRIES ? setTimeout(retryAs, (count + 1) * PAUSE, count + 1) : undefined;
    return () => {
      endReturn();
      clearTimeout(timer);
    };
  };
};
