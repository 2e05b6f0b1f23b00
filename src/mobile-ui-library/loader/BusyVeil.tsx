import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { restoreProgress } from '@/services/session/restoreSession';
import { Spinner } from './Spinner';

/** Lies over what must not be pressed while something runs. */
export const BusyVeil = () => {
  // A slow restore shows its own spinner over the whole app.
  const isRestoring = useSyncExternalStore(restoreProgress.subscribe, restoreProgress.isExchanging);
  return (
    <View className="absolute inset-0 z-20 items-center justify-center bg-white-40">
      {!isRestoring && <Spinner size="large" colorClassName="accent-brand" />}
    </View>
  );
};
