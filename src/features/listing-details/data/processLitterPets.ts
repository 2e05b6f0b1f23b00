import { NAMELESS_PET } from '@/shared-common/namelessPet';
import type { LitterPet } from '../ListingRecord';

export const processLitterPets = (
  pets?: readonly LitterPet[] | null,
  shownSlug?: string | null,
): LitterPet[] =>
  (pets ?? []).filter(({ name, slug }) => name !== NAMELESS_PET && !(shownSlug && slug === shownSlug));
