import { type PropsWithChildren, useEffect } from 'react';
import { logger } from '@/services/logger/logger';
import { UserContextController } from '@/services/user/UserContextController';
import { FiltersController } from '@/shared-frontend/search/FiltersController';
import { ListingsSearchCriteriaController } from '@/shared-frontend/search/ListingsSearchCriteriaController';
import { marketplace } from '@/sites';

/** What runs as long as the app does, and the state that all screens share. */
export const RootHooks = ({ children }: PropsWithChildren) => {
  useEffect(() => logger.logInfo('[Root] App Started'), []);

  return (
    <UserContextController>
      <ListingsSearchCriteriaController marketplace={marketplace}>
        <FiltersController>{children}</FiltersController>
      </ListingsSearchCriteriaController>
    </UserContextController>
  );
};
