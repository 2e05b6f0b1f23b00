import { useSearchCriteria } from '@/shared-frontend/search/useSearchCriteria';

/** The filters that mean the same in every category. */
export const staticFilterKeys = ['location', 'price', 'keyword'] as const;

export const useListingsSearchCriteria = () => useSearchCriteria({ staticFilterKeys });
