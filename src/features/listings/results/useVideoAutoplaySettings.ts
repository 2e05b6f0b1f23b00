import { useEffect, useState } from 'react';
import { useReducedMotion } from '@/mobile-ui-library/useReducedMotion';
import { type NetworkState, subscribeToNetwork } from '@/platform/network';

const slowGenerations = ['2g', '3g'];

/** Films start by themselves only where they cost nothing and come without waiting. */
export const canStreamFreely = ({ type, isConnected, details }: NetworkState) => {
  if (!isConnected || !type || type === 'unknown') return false;
  if (type !== 'cellular') return true;
  return !details?.isConnectionExpensive && !slowGenerations.includes(details?.cellularGeneration ?? '');
};

/** Whether the device's settings or its connection forbid films that nobody started. */
export const useVideoAutoplaySettings = () => {
  const isMotionReduced = useReducedMotion();
  const [isStreamFree, setIsStreamFree] = useState(false);
  useEffect(() => subscribeToNetwork((state) => setIsStreamFree(canStreamFreely(state))), []);
  return isMotionReduced || !isStreamFree;
};
