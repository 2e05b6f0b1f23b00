import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onSystemBack } from '@/platform/systemBack';

/** For a screen with steps of its own: the phone's way back leads a step back, as the screen's own button does. */
export const useSystemBack = (goBack: () => void) => {
  const isFocused = useIsFocused();
  const act = useEffectEvent(goBack);
  useEffect(() => (isFocused ? onSystemBack(() => act()) : undefined), [isFocused]);
};
