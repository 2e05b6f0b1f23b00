/** Whether a message is about the advert as a whole, one pet of it, or several. */
export type PetContext = 'litter' | 'singlePet' | 'multiPet';

/** What keys have between the role and the text's own name. */
export const petContextSegment: Record<PetContext, string> = {
  litter: '',
  singlePet: '.petContext',
  multiPet: '.multiPetContext',
};
