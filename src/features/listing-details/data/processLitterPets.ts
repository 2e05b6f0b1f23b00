import type { LitterPet } from '../ListingRecord';

/** The server fills adverts that name no pets with one of this name. */
const NAMELESS = 'DefaultPet';

export const processLitterPets = (
  pets?: readonly LitterPet[] | null,
  shownSlug?: string | null,
): LitterPet[] =>
  (pets ?? []).filter(({ name, slug }) => name !== NAMELESS && !(shownSlug && slug === shownSlug));
