import { useLitterPets } from '../useLitterPets';
import { processLitterPets } from './processLitterPets';

type Options = { slug?: string | null; petSlug?: string | null };

export const useListingDetailsPetsInLitter = ({ slug }: Pick<Options, 'slug'>) =>
  usePetListingPetsInLitter({ slug });

/** The litter of the advert `slug`, without the pet that the page shows. */
export const usePetListingPetsInLitter = ({ slug, petSlug }: Options) => {
  const { pets, renew } = useLitterPets(slug ?? undefined);
  return { litter: processLitterPets(pets, petSlug), renewLitter: renew };
};
