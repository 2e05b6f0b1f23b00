import { useState } from 'react';
import { isSameValue } from '@/shared-common/filters/sortedJSONStringify';

/**
 * Asks again on request. What fails leaves the results as they are. The query takes `notifyOnNetworkStatusChange: false`:
 * with it the last failure stays, too, until there is an answer.
 */
export const useRefetch = <TVariables>(
  refetch: (variables: TVariables) => Promise<unknown>,
  variables: TVariables,
) => {
  const [latest, setLatest] = useState<{ variables: TVariables }>();
  return {
    /** Only for what is being refreshed: another page that is opened meanwhile loads. */
    refetching: latest !== undefined && isSameValue(latest.variables, variables),
    refetch: async () => {
      const started = { variables };
      setLatest(started);
      await refetch(variables).catch(() => undefined);
      setLatest((current) => (current === started ? undefined : current));
    },
  };
};
