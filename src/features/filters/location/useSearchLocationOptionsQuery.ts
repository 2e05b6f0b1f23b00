import { useState } from 'react';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { type GetListingsForSearchInput, SearchLocationV3Type } from '@/shared-common/schema.generated';
import type { ListingsSearchCriteria } from '@/shared-frontend/search/ListingsSearchCriteria';
import { useGetPetListingLocationOptionsQuery, useGetSearchLocationOptionsQuery } from '../filters.generated';
import type { SearchLocationOption } from '../model/SearchLocationOption';

type Answer = { adminRegion1?: string | null }[] | null | undefined;

/** Only a search around a town reaches into several regions. */
export const shouldLoadSearchLocationOptions = ({
  criteria,
}: {
  criteria: Pick<ListingsSearchCriteria, 'filters'>;
}) => criteria.filters.location?.type === SearchLocationV3Type.PostalTown;

/** Regions that are left out still count, or nobody could let them in again. */
const withoutExclusions = ({ filters: sent }: GetListingsForSearchInput) => {
  const { searchLocationV3, ...filters } = sent ?? {};
  const { exclude: _exclude, ...place } = searchLocationV3 ?? {};
  return { ...filters, searchLocationV3: place };
};

const isNamed = (option: { adminRegion1?: string | null }): option is SearchLocationOption =>
  Boolean(option.adminRegion1);

/** The last answer for the same town stands in while the next one loads, so that no box jumps away. */
const useSteadyAnswer = (town: string, answer: Answer, loading: boolean) => {
  const [last, setLast] = useState({ town, answer });
  if (answer && answer !== last.answer) setLast({ town, answer });
  return answer ?? (loading && last.town === town ? last.answer : undefined);
};

/** The regions that the results fall into. None where they couldn't be loaded. */
export const useSearchLocationOptionsQuery = ({
  isPetListingSearchEnabled,
  filters,
  searchInput,
}: {
  isPetListingSearchEnabled: boolean;
  filters: ListingsFilters;
  searchInput: GetListingsForSearchInput;
}) => {
  const skip = !shouldLoadSearchLocationOptions({ criteria: { filters } });
  const input = { filters: withoutExclusions(searchInput) };
  const classic = useGetSearchLocationOptionsQuery({
    variables: { input },
    skip: skip || isPetListingSearchEnabled,
  });
  const pets = useGetPetListingLocationOptionsQuery({
    variables: { input: { ...input, petFilters: searchInput.petFilters } },
    skip: skip || !isPetListingSearchEnabled,
  });

  const locationOptionsLoading = classic.loading || pets.loading;
  const answer = useSteadyAnswer(
    filters.location?.urlTree ?? '',
    isPetListingSearchEnabled
      ? pets.data?.getPetListingLocationOptions
      : classic.data?.getListingLocationOptions,
    locationOptionsLoading,
  );
  return { locationOptions: skip ? [] : (answer ?? []).filter(isNamed), locationOptionsLoading };
};
