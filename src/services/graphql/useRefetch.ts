import { useState } from 'react';

/** Asks again on request. What fails leaves the results as they are. */
export const useRefetch = <TVariables>(
  refetch: (variables: TVariables) => Promise<unknown>,
  variables: TVariables,
) => {
  const [refetching, setRefetching] = useState(false);
  return {
    refetching,
    refetch: async () => {
      setRefetching(true);
      await refetch(variables).catch(() => undefined);
      setRefetching(false);
    },
  };
};
