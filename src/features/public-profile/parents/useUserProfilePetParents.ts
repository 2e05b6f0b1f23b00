import { useApolloClient } from '@apollo/client/react';
import { GetPetParentsForUserDocument } from '@/features/pet-parents/petParents.generated';
import { useGrowingList } from '../useGrowingList';

export const PARENTS_PAGE_SIZE = 2;

export const useUserProfilePetParents = (userId: string) => {
  const client = useApolloClient();
  const { items, start, loading, hasMore, begin, loadMore } = useGrowingList(async (page) => {
    const { data } = await client.query({
      query: GetPetParentsForUserDocument,
      variables: { input: { userId, filters: {}, pagination: { page, size: PARENTS_PAGE_SIZE } } },
      fetchPolicy: 'network-only',
    });
    const answer = data?.getPetParentsForUser;
    return answer && { ...answer, items: (answer.items ?? []).filter((item) => item !== null) };
  });
  return {
    items,
    /** Another one for each time that the list began anew. */
    start,
    loading,
    hasNextPage: hasMore,
    loadNextPage: loadMore,
    resetAndRefetch: begin,
  };
};

export type PublicPetParent = ReturnType<typeof useUserProfilePetParents>['items'][number];
