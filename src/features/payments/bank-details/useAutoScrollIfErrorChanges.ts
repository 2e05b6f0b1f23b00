import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

/** An error text makes the form longer, which would push its button out of sight. */
export const useAutoScrollIfErrorChanges = (
  scrollViewRef: RefObject<ScrollView | null>,
  ...errors: (string | undefined)[]
) => {
  const shown = JSON.stringify(errors);
  const last = useRef(shown);
  useEffect(() => {
    if (last.current === shown) return;
    last.current = shown;
    const timer = setTimeout(() => scrollViewRef.current?.scrollToEnd({ animated: true }));
    return () => clearTimeout(timer);
  }, [shown, scrollViewRef]);
};
