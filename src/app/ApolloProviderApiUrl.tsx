import { ApolloProvider } from '@apollo/client/react';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { ExperimentsContextController } from '@/services/flags/ExperimentsContextController';
import { FeatureContextController } from '@/services/flags/FeatureContextController';
import { getApolloClient } from '@/services/graphql/apolloClient';
import { startApolloClient } from '@/services/graphql/startApolloClient';

/** Holds the tree back until it is known which server this start talks to. */
export const ApolloProviderApiUrl = ({ children }: PropsWithChildren) => {
  const [client, setClient] = useState(getApolloClient);

  useEffect(() => {
    startApolloClient().then(setClient);
  }, []);

  if (!client) return null;
  return (
    <ApolloProvider client={client}>
      <FeatureContextController>
        <ExperimentsContextController>{children}</ExperimentsContextController>
      </FeatureContextController>
    </ApolloProvider>
  );
};
