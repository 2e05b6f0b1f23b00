import { type Maybe, type Pet, PetStatus } from '@/shared-common/schema.generated';
import type { Advert } from '../../world/records';

/** What a search finds: an advert, or one pet of it. `distance` is in kilometres from the place searched. */
export type Hit = { advert: Advert; pet?: Pet; distance?: number };

export const attributeOf = ({ advert, pet }: Hit, key: string): string | undefined => {
  if (key === 'sex' && pet?.gender) return pet.gender;
  return advert.listing.attributes.find((attribute) => attribute?.key === key)?.value ?? undefined;
};

export const priceOf = ({ advert, pet }: Hit): Maybe<number> | undefined =>
  (pet?.price ?? advert.listing.generalInformation?.price)?.amount;

export const petHits = (advert: Advert): Hit[] =>
  advert.pets.filter(({ status }) => status !== PetStatus.Deleted).map((pet) => ({ advert, pet }));
