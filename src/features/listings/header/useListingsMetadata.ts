import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { makeListingsSeoMetadata } from '@/shared-frontend/search/texts/makeListingsSeoMetadata';
import { categoriesInfo, marketplace } from '@/sites';
import { exists, t } from '@/translations/i18n';
import { getActiveListingsFiltersCount } from './getActiveListingsFiltersCount';

type SeoMetadata = ReturnType<typeof makeListingsSeoMetadata>;

export const getListingsSearchHeaderTitle = ({
  totalItems,
  seoMetadata: { title, notFound },
}: {
  totalItems: number;
  seoMetadata: Pick<SeoMetadata, 'title' | 'notFound'>;
}) => (totalItems > 0 ? `${totalItems} ${title}` : notFound.title);

type Search = {
  filters: ListingsFilters;
  totalItems: number;
  loading: boolean;
  /** Of a search that has no result: nobody knows then how many there are. */
  error?: unknown;
};

/** What the header says of a search: how many filters were chosen, and what they found. */
export const useListingsMetadata = ({ filters, totalItems, loading, error }: Search) => {
  const describeResults = () => {
    if (loading) return t('listings:searching');
    if (error) return '';
    const seoMetadata = makeListingsSeoMetadata({
      t,
      categoriesInfo,
      filters,
      doesKeyExists: exists,
      marketplace,
    });
    return getListingsSearchHeaderTitle({ totalItems, seoMetadata });
  };
  return {
    activeFiltersCount: getActiveListingsFiltersCount({ marketplace, filters }),
    filteredText: describeResults(),
  };
};
