/** Texts come in three forms: for an advert as a whole, for one pet of it, and for several. */
export const getPetContextPath = (numberOfPets = 0) => {
  if (numberOfPets > 1) return 'multiPetContext.';
  return numberOfPets === 1 ? 'petContext.' : '';
};
