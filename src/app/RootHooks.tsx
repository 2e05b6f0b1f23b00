import { type PropsWithChildren, useEffect } from 'react';
import { askAhead } from '@/features/listings/prefetchListings';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useAmplitudeInit } from '@/services/analytics/useAmplitudeInit';
import { logger } from '@/services/logger/logger';
import { useCustomerIoWatcher } from '@/services/marketing-messages/useCustomerIoWatcher';
import { useStripeInit } from '@/services/payments/useStripeInit';
import { usePerson } from '@/services/session/person';
import { UserContextController } from '@/services/user/UserContextController';
import { RefreshFailureContext } from '@/services/user/userContexts';
import { ListingsSearchCriteriaController } from '@/shared-frontend/search/ListingsSearchCriteriaController';
import { marketplace } from '@/sites';

/** What runs as long as the app does, and the state that all screens share. */
export const RootHooks = ({ children }: PropsWithChildren) => {
  useCustomerIoWatcher();
  useAmplitudeInit();
  useStripeInit('pet-payments');
  const { graphqlErrorNotification } = useNotification();
  const { number } = usePerson();
  useEffect(() => logger.logInfo('[Root] App Started'), []);

  return (
    <RefreshFailureContext value={graphqlErrorNotification}>
      <UserContextController>
        <ListingsSearchCriteriaController marketplace={marketplace} owner={number} onChange={askAhead}>
          {children}
        </ListingsSearchCriteriaController>
      </UserContextController>
    </RefreshFailureContext>
  );
};
