import { useState } from 'react';
import type { ToggledPet } from './litterOverviewEvents';
import { useChangePets } from './useChangePets';

type Options = {
  channelId: string;
  currentPetIds: string[];
  onPetToggled?: (change: Omit<ToggledPet, 'channelId'>) => void;
  onConfirmed?: (choice: { selectedPetIds: string[] }) => void;
  onConfirmError?: (failure: unknown) => void;
};

/** A conversation about several pets: taps mark them, and a confirmation sends them together. */
export const useMultiPetSelection = ({
  channelId,
  currentPetIds,
  onPetToggled,
  onConfirmed,
  onConfirmError,
}: Options) => {
  const changePets = useChangePets(channelId);
  const [selectedPetIds, setSelectedPetIds] = useState(currentPetIds);
  const [isConfirmLoading, setIsConfirmLoading] = useState(false);

  const select = (petId: string) => {
    const isAdding = !selectedPetIds.includes(petId);
    onPetToggled?.({ petId, isAdding });
    setSelectedPetIds((held) => (isAdding ? [...held, petId] : held.filter((id) => id !== petId)));
  };

  const handleConfirm = async () => {
    setIsConfirmLoading(true);
    const failure = await changePets(selectedPetIds);
    setIsConfirmLoading(false);
    if (failure) onConfirmError?.(failure.error);
    else onConfirmed?.({ selectedPetIds });
  };
  return { selectedPetIds, select, handleConfirm, isConfirmLoading };
};
