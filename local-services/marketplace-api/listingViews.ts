import { optionText } from '../demo-data/adverts/optionText';
import type { Hit } from './search/Hit';

/** An advert or pet as the schema's types have it. The rest follows from `hit` when it is asked for. */
export type ListingView = Hit['advert']['listing'] & { hit: Hit };

export const listingView = (hit: Hit): ListingView => ({ ...hit.advert.listing, hit });

const young: Record<string, string> = { 'pets.dogs': 'puppies', 'pets.cats': 'kittens' };

/** The pets of a litter are told apart by name. */
const titleOf = ({ advert: { listing }, pet }: Hit) => {
  const breed = listing.mainAttribute?.value;
  const kind = young[listing.category ?? ''];
  if (!pet?.gender || !breed || !kind) return listing.generalInformation?.title;
  return `${pet.name}, one of our ${optionText(breed)} ${kind}`;
};

export const petListingView = (hit: Hit) => {
  const { advert, pet } = hit;
  const { listing } = advert;
  const photos = (pet?.media?.images ?? []).flatMap(({ url }) =>
    url ? [{ id: url, originalImage: url }] : [],
  );
  const images = [...photos, ...(listing.images ?? [])];
  const others = listing.attributes.filter((attribute) => attribute?.key !== 'sex');
  return {
    ...listing,
    hit,
    petId: pet?.id,
    petSlug: pet?.slug,
    petStatus: pet?.status,
    attributes: pet?.gender ? [...others, { key: 'sex', value: pet.gender }] : others,
    generalInformation: {
      ...listing.generalInformation,
      title: titleOf(hit),
      petDescription: pet?.description,
      price: pet?.price ?? listing.generalInformation?.price,
    },
    images,
    imagesCount: images.length,
    profileImage: images[0],
  };
};
