import { createContext, type PropsWithChildren, useEffect, useState } from 'react';
import { appState } from '@/platform/appState';
import { FeatureStorage } from './FeatureStorage';
import { getFlagsOfLastStart, readFlagsOfLastStart } from './flagsOfLastStart';
import { type FlagMap, UnleashFeatureStorage } from './UnleashFeatureStorage';

/** The flags that are known; nothing until those of the last start have been read. */
export const FeatureStorageContext = createContext<FlagMap | undefined>({});

export const FeatureContextController = ({ children }: PropsWithChildren) => {
  const [flags, setFlags] = useState(getFlagsOfLastStart);

  useEffect(() => {
    const storage = FeatureStorage.unleashStorage;
    const { UPDATE } = UnleashFeatureStorage.EVENTS;
    const update = async () => {
      const latest = await FeatureStorage.updateFeatureFlags();
      // Everything that asks for a flag would be drawn again.
      setFlags((known) => (JSON.stringify(known) === JSON.stringify(latest) ? known : latest));
    };
    readFlagsOfLastStart().then((last) => setFlags((known) => known ?? last));
    storage.on(UPDATE, update);
    FeatureStorage.init().then(update);
    const stopWatching = appState.onChange((state) => {
      if (state === 'active') storage.initiateRefetch();
    });
    return () => {
      storage.off(UPDATE, update);
      stopWatching();
    };
  }, []);

  return <FeatureStorageContext value={flags}>{children}</FeatureStorageContext>;
};
