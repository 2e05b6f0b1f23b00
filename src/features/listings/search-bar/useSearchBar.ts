import { useState } from 'react';
import { enhancePureParentFilter } from '@/shared-frontend/search/enhancePureParentFilter';
import { getInitialListingsSearchCriteria } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { marketplace } from '@/sites';

export const useSearchBar = () => {
  const { filters, resetFilters } = useListingsSearchCriteria();
  const [openings, setOpenings] = useState(0);
  return {
    filters,
    /** How often the wizard was opened. */
    openings,
    openWizard: () => setOpenings(openings + 1),
    clear: () => {
      const start = { ...getInitialListingsSearchCriteria({ marketplace }).filters };
      // The search wrote the same default into what it holds: without it the two would seem to differ.
      enhancePureParentFilter({ filters: start }, marketplace);
      resetFilters(start);
    },
  };
};
