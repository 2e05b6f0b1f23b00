import { createContext, type PropsWithChildren, useEffect, useState } from 'react';
import { appState } from '@/platform/appState';
import { FeatureStorage } from './FeatureStorage';
import { type FlagMap, UnleashFeatureStorage } from './UnleashFeatureStorage';

/** The flags that are known; nothing until those of the last start have been read. */
export const FeatureStorageContext = createContext<FlagMap | undefined>({});

export const FeatureContextController = ({ children }: PropsWithChildren) => {
  const [flags, setFlags] = useState<FlagMap>();

  useEffect(() => {
    const storage = FeatureStorage.unleashStorage;
    const { UPDATE } = UnleashFeatureStorage.EVENTS;
    const read = async () => {
      await FeatureStorage.updateFeatureFlags();
      setFlags(FeatureStorage.getFeatureFlags());
    };
    storage.on(UPDATE, read);
    // The update with the last start's flags comes long before this ends, unless the client can't start.
    FeatureStorage.init().then(read);
    const stopWatching = appState.onChange((state) => {
      if (state === 'active') storage.initiateRefetch();
    });
    return () => {
      storage.off(UPDATE, read);
      stopWatching();
    };
  }, []);

  return <FeatureStorageContext value={flags}>{children}</FeatureStorageContext>;
};
