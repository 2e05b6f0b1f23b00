import { useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { restoreProgress } from '@/services/session/restoreSession';
import { Spinner } from './Spinner';

/** What is over sooner needn't be shown: it would only flicker. */
const PATIENCE = 200;

/** Lies over what must not be pressed while something runs, and says so when that takes a while. */
export const BusyVeil = () => {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // A slow restore shows its own spinner over the whole app.
  const isRestoring = useSyncExternalStore(restoreProgress.subscribe, restoreProgress.isExchanging);
  return (
    <View className={`absolute inset-0 z-20 items-center justify-center ${isShown ? 'bg-white-40' : ''}`}>
      {isShown && !isRestoring && <Spinner size="large" colorClassName="accent-brand" />}
    </View>
  );
};
