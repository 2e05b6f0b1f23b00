import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();

const update = (next: boolean) => {
  isReduced = next;
  for (const listener of listeners) listener();
};

AccessibilityInfo.addEventListener('reduceMotionChanged', update);
AccessibilityInfo.isReduceMotionEnabled().then(update, () => {
  // Not known: motion stays.
});

/** Whether the person asked the device for less motion. */
export const reducedMotion = {
  current: () => isReduced,
  /** Returns the function that ends the subscription. */
  onChange: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
