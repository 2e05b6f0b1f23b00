/*
 * Gives the search bar the shared filters, a way to clear them, and a count that stands for
 * requests to open the wizard.
 */
import { useState } from 'react';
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
    // A count needs no resetting: going from 1 to 2 is a change again, which a flag left at true
    // would not be.
    openWizard: () => setOpenings(openings + 1),
    clear: () => resetFilters(getInitialListingsSearchCriteria({ marketplace }).filters),
  };
};
