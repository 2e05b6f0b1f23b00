import { createContext, type PropsWithChildren, useEffect, useState } from 'react';
import { type ExperimentMap, UnleashFeatureStorage } from './UnleashFeatureStorage';

export const ExperimentsStorageContext = createContext<ExperimentMap>({});

/** Stands inside the flag provider: effects run from the inside out, so it listens before the client starts. */
export const ExperimentsContextController = ({ children }: PropsWithChildren) => {
  const [experiments, setExperiments] = useState<ExperimentMap>({});

  useEffect(() => {
    const storage = UnleashFeatureStorage.getInstance();
    const { UPDATE } = UnleashFeatureStorage.EVENTS;
    const read = () => setExperiments(storage.getExperiments());
    storage.on(UPDATE, read);
    return () => storage.off(UPDATE, read);
  }, []);

  return <ExperimentsStorageContext value={experiments}>{children}</ExperimentsStorageContext>;
};
