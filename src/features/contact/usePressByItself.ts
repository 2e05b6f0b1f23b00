import { useEffect, useEffectEvent, useRef } from 'react';

/** Goes on, once, with what somebody had pressed before they had to sign in. */
export const usePressByItself = (isReady: boolean, press: () => void) => {
  const hasPressed = useRef(false);
  const pressOnce = useEffectEvent(() => {
    if (hasPressed.current) return;
    hasPressed.current = true;
    press();
  });
  useEffect(() => {
    if (isReady) pressOnce();
  }, [isReady]);
};
