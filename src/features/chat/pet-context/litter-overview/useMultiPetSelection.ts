import { useState } from 'react';
import type { ToggledPet } from './litterOverviewEvents';
import { useChatSendPetContextSetMessage } from './useChatSendPetContextSetMessage';

type Options = {
  channelId: string;
  currentPetIds: string[];
  onPetToggled?: (change: Omit<ToggledPet, 'channelId'>) => void;
  onConfirmed?: (choice: { selectedPetIds: string[] }) => void;
  onConfirmError?: () => void;
};

/** A conversation about several pets: taps mark them, and a confirmation sends them together. */
export const useMultiPetSelection = ({
  channelId,
  currentPetIds,
  onPetToggled,
  onConfirmed,
  onConfirmError,
}: Options) => {
  const { sendMultiPetContextChangeMessage } = useChatSendPetContextSetMessage();
  const [selectedPetIds, setSelectedPetIds] = useState(currentPetIds);
  const [isConfirmLoading, setIsConfirmLoading] = useState(false);

  const select = (petId: string) => {
    const isAdding = !selectedPetIds.includes(petId);
    onPetToggled?.({ petId, isAdding });
    setSelectedPetIds((held) => (isAdding ? [...held, petId] : held.filter((id) => id !== petId)));
  };

  const handleConfirm = async () => {
    setIsConfirmLoading(true);
    const isSent = await sendMultiPetContextChangeMessage(channelId, selectedPetIds).then(
      () => true,
      () => false,
    );
    setIsConfirmLoading(false);
    if (isSent) onConfirmed?.({ selectedPetIds });
    else onConfirmError?.();
  };
  return { selectedPetIds, select, handleConfirm, isConfirmLoading };
};
