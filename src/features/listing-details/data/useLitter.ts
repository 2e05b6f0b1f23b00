import { useGetListingPetsBySlugQuery } from '../listingDetails.generated';
import { processLitterPets } from './processLitterPets';

type Options = { slug?: string | null; petSlug?: string | null };

export const useListingDetailsPetsInLitter = ({ slug }: Pick<Options, 'slug'>) =>
  usePetListingPetsInLitter({ slug });

/** The litter of the advert `slug`, without the pet that the page shows. */
export const usePetListingPetsInLitter = ({ slug, petSlug }: Options) => {
  const { data } = useGetListingPetsBySlugQuery({ variables: { slug: slug ?? '' }, skip: !slug });
  return { litter: processLitterPets(data?.getListingPetsBySlug?.items, petSlug) };
};
