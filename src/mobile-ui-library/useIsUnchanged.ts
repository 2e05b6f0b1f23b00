import { useLayoutEffect, useRef } from 'react';
import { useIsMounted } from './useIsMounted';

/** For answers that come late: whether the component is still there, with the value that it had when they were asked for. */
export const useIsUnchanged = (value: unknown) => {
  const isMounted = useIsMounted();
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  }, [value]);
  return () => isMounted() && latest.current === value;
};
