import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { type SavedSearchFragment, useDeleteSavedSearchMutation } from './savedSearches.generated';

type Options = { savedSearch: SavedSearchFragment; refetch: () => Promise<void> };

export const useSavedSearchesDeleteAction = ({ savedSearch, refetch }: Options) => {
  const { graphqlErrorNotification } = useNotification();
  const [remove] = useDeleteSavedSearchMutation({ onError: graphqlErrorNotification });

  /** Settles when the list is right again. A failure has been told. */
  return async () => {
    await remove({
      variables: { id: savedSearch.id },
      update: (cache, result) => {
        if (result.data?.deleteListingSavedSearch) cache.evict({ id: cache.identify(savedSearch) });
      },
    });
    // After a failure too: it may be gone, and only the answer was lost.
    await refetch();
  };
};
