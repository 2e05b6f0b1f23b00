import { useContext } from 'react';
import { amplitude } from '@/services/analytics/amplitude';
import { type Experiments, ExperimentVariantName } from './Experiments';
import { ExperimentsStorageContext } from './ExperimentsContextController';

type Options = { name: Experiments; variantName?: string };

/** Which variant of an experiment the user got. `trackVariant` records that it was shown. */
export const useExperiment = ({ name, variantName = ExperimentVariantName.Variant }: Options) => {
  const variant = useContext(ExperimentsStorageContext)[name];
  const isExperimentEnabled = variant?.enabled === true;
  return {
    isExperimentEnabled,
    isVariantEnabled: isExperimentEnabled && variant.name === variantName,
    payload: variant?.payload,
    trackVariant: () => amplitude.trackExperiment(name, variant?.name ?? 'unknown variant'),
  };
};
