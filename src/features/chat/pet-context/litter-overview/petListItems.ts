import { PetStatus } from '@/shared-common/schema.generated';
import { getGenderIconName } from '@/shared-frontend/listings/getGenderIconName';

type Price = { amount?: number | null; currency?: string | null };

export type LitterPet = {
  id: string;
  name?: string | null;
  gender?: string | null;
  status?: PetStatus | null;
  price?: Price | null;
  media?: { images?: ({ url?: string | null } | null)[] | null } | null;
};

/** How the platform writes and finds things. */
export type LitterFormats = {
  formatPrice: (price: Price) => string;
  formatGender: (gender?: string | null) => string | undefined;
  resolveImageUrl: (src: string) => string | undefined;
  /** Where pets have pages of their own. */
  getPetUrl?: (pet: LitterPet) => string | undefined;
};

/** A pet that its seller has deleted is no longer part of the litter. */
export const getLitterPets = <TPet extends LitterPet>(pets?: readonly TPet[] | null) =>
  (pets ?? []).filter((pet) => pet != null && pet.status !== PetStatus.Deleted);

export type PetListItem = {
  id: string;
  name: string;
  gender?: string;
  genderIconName?: string;
  imageUrl?: string;
  formattedPrice?: string;
  isSelected: boolean;
  isReserved: boolean;
  isRehomed: boolean;
  /** Chosen, and gone to somebody else meanwhile: it can still be dropped. */
  isLost: boolean;
  petUrl?: string;
};

type ItemOptions = LitterFormats & {
  selectedPetIds: readonly string[];
  listingImage?: string;
  /** The viewer, with the seller's PIN. */
  hasPaid?: boolean;
};

export const buildPetListItem = (
  pet: LitterPet,
  { selectedPetIds, listingImage, hasPaid = false, ...formats }: ItemOptions,
): PetListItem => {
  const isSelected = selectedPetIds.includes(pet.id);
  const isReserved = pet.status === PetStatus.Reserved;
  const isRehomed = pet.status === PetStatus.Rehomed;
  const src = pet.media?.images?.[0]?.url || listingImage;
  return {
    id: pet.id,
    name: pet.name ?? '',
    gender: formats.formatGender(pet.gender),
    genderIconName: getGenderIconName(pet.gender),
    imageUrl: src && formats.resolveImageUrl(src),
    formattedPrice: pet.price?.amount ? formats.formatPrice(pet.price) : undefined,
    isSelected,
    isReserved,
    isRehomed,
    isLost: isSelected && (isReserved || isRehomed) && !hasPaid,
    petUrl: formats.getPetUrl?.(pet),
  };
};

/** The litter as a list. Where nothing can be chosen, what has been chosen stands there alone. */
export const buildPetListItems = (
  pets: readonly LitterPet[],
  { isReadOnly, ...options }: ItemOptions & { isReadOnly: boolean },
) => {
  const items = pets.map((pet) => buildPetListItem(pet, options));
  return isReadOnly && options.selectedPetIds.length ? items.filter(({ isSelected }) => isSelected) : items;
};

type Role = { isSeller: boolean; isReadOnly: boolean; isMultiPetMode: boolean };

export const getPetListHeadingKey = ({ isSeller, isReadOnly, isMultiPetMode }: Role) => {
  if (isSeller) return 'chat:petContext.litterOverview.petListHeadingSeller';
  if (isReadOnly) return 'chat:petContext.litterOverview.petListHeadingReadOnly';
  return isMultiPetMode
    ? 'chat:petContext.litterOverview.petListHeadingBuyerMultiPet'
    : 'chat:petContext.litterOverview.petListHeadingBuyer';
};
