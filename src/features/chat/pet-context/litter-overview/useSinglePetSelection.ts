import { useRef, useState } from 'react';
import type { ToggledPet } from './litterOverviewEvents';
import { useChangePets } from './useChangePets';

type Options = {
  channelId: string;
  currentPetIds: string[];
  onPetToggled?: (change: Omit<ToggledPet, 'channelId'>) => void;
  onError?: (error: unknown, attributes: Record<string, unknown>) => void;
};

/** A conversation about one pet: each tap is sent at once. */
export const useSinglePetSelection = ({ channelId, currentPetIds, onPetToggled, onError }: Options) => {
  const changePets = useChangePets(channelId);
  const [selectedPetIds, setSelectedPetIds] = useState(currentPetIds);
  const taps = useRef(0);
  /** The latest tap that the server took: a failed one goes back to it. */
  const accepted = useRef({ tap: 0, petIds: currentPetIds });

  const select = async (petId: string) => {
    if (petId === selectedPetIds[0]) return;
    taps.current += 1;
    const tap = taps.current;
    setSelectedPetIds([petId]);
    const failure = await changePets([petId]);
    if (failure) {
      setSelectedPetIds((held) => (held[0] === petId ? accepted.current.petIds : held));
      onError?.(failure.error, { operation: 'sendPetContextChangeMessage', channelId, petId });
      return;
    }
    if (tap > accepted.current.tap) accepted.current = { tap, petIds: [petId] };
    onPetToggled?.({ petId, isAdding: true });
  };
  return { selectedPetIds, select };
};
