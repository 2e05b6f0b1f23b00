import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onSystemBack } from '@/platform/systemBack';

/** For a screen with steps of its own: the phone's way back leads a step back, and from the first one out of the screen. */
export const useSystemBack = (goBack: () => void, hasStepBefore = true) => {
  const isTaken = useIsFocused() && hasStepBefore;
  const act = useEffectEvent(goBack);
  useEffect(() => (isTaken ? onSystemBack(() => act()) : undefined), [isTaken]);
};
