import { useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useOnFocus } from '@/navigation/useOnFocus';
import { usePagedAnswer } from '@/services/graphql/usePagedAnswer';
import { useRefetch } from '@/services/graphql/useRefetch';
import { SortingOrder } from '@/shared-common/schema.generated';
import { useGetMySavedSearchesQuery, useUpdateSavedSearchMutation } from './savedSearches.generated';

export const PAGE_SIZE = 25;

/** The person's saved searches, page by page. */
export const useSavedSearchesList = () => {
  const [page, setPage] = useState(1);
  const variables = {
    input: {
      pagination: { page, size: PAGE_SIZE },
      sorting: { field: 'created_at', order: SortingOrder.Desc },
    },
  };
  const { data, previousData, loading, error, refetch } = useGetMySavedSearchesQuery({
    variables,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: false,
  });
  const again = useRefetch(refetch, variables);
  // One may have been saved elsewhere, its answer lost. The first visit loads the list anyway.
  useOnFocus(() => {
    if (!loading) again.refetch();
  });
  const { graphqlErrorNotification } = useNotification();
  const [update] = useUpdateSavedSearchMutation({
    onError: (failure) => {
      graphqlErrorNotification(failure);
      // It may be stored, and only the answer was lost.
      again.refetch();
    },
  });

  const { items: searches, ...paging } = usePagedAnswer({
    page,
    setPage,
    answer: data?.getMySavedSearches,
    before: previousData?.getMySavedSearches,
    loading,
    error,
  });

  return {
    ...paging,
    searches,
    loading,
    page,
    onPageChange: setPage,
    refetch: again.refetch,
    refetching: again.refetching,
    onNotificationChange: (id: string, notify: boolean) =>
      update({
        variables: { input: { id, notify } },
        // The box follows at once, and goes back when the server refuses.
        optimisticResponse: { updateListingSavedSearch: true },
        update: (cache, result) => {
          if (!result.data?.updateListingSavedSearch) return;
          cache.modify({
            id: cache.identify({ __typename: 'GetListingSavedSearchResult', id }),
            fields: { notify: () => notify },
          });
        },
      }),
  };
};
