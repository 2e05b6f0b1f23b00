import { useState } from 'react';
import type { PublicPetParent } from './useUserProfilePetParents';

export const usePetParentModal = () => {
  const [selectedItem, setSelectedItem] = useState<PublicPetParent | null>(null);
  return {
    selectedItem,
    showPetParentModal: (item: PublicPetParent) => setSelectedItem(item),
    hidePetParentModal: () => setSelectedItem(null),
  };
};
