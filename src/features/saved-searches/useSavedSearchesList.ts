import { useState } from 'react';
import { findPageInReach } from '@/features/saved/paging';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useRefetch } from '@/services/graphql/useRefetch';
import { SortingOrder } from '@/shared-common/schema.generated';
import { useGetMySavedSearchesQuery, useUpdateSavedSearchMutation } from './savedSearches.generated';

const PAGE_SIZE = 25;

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
  const { graphqlErrorNotification } = useNotification();
  const [update] = useUpdateSavedSearchMutation({ onError: graphqlErrorNotification });

  const answer = data?.getMySavedSearches;
  // The last page stays under the loader, so that nothing jumps.
  const { items, metadata } = answer ?? (loading ? previousData?.getMySavedSearches : undefined) ?? {};
  const searches = (items ?? []).filter((search) => search !== null);
  const totalPages = metadata?.totalPages ?? 1;

  const pageInReach = answer && !loading ? findPageInReach(page, { listings: searches, totalPages }) : page;
  if (pageInReach !== page) setPage(pageInReach);

  return {
    searches,
    loading,
    /** An empty list would be a lie. */
    failure: answer ? undefined : error,
    page,
    totalPages,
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
