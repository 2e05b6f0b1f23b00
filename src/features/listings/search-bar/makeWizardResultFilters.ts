/*
 * Turns the values of the submitted wizard form into listings filters, with the option for
 * everything read as no choice at all.
 */
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findCategoryMainAttribute } from '@/shared-common/catalogue/findCategoryAttributes';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { LISTINGS_FILTERS_WIZARD_EMPTY_OPTION } from '../wizard/useListingsFiltersWizardSteps';
import type { WizardFormValues } from '../wizard/wizardForm';

const unlessAll = (value?: string) => (value === LISTINGS_FILTERS_WIZARD_EMPTY_OPTION ? undefined : value);

/** A new choice of category keeps of the search what means the same everywhere. */
export const makeWizardResultFilters = (
  { categoryLevel1, categoryLevel2, mainAttribute, listingType }: WizardFormValues,
  { staticFilters, categoriesInfo }: { staticFilters: ListingsFilters; categoriesInfo: CategoriesInfo },
): ListingsFilters => {
  const kind = unlessAll(categoryLevel2);
  const attribute = findCategoryMainAttribute(categoriesInfo, kind);
  const choice = unlessAll(mainAttribute);
  // The order counts: listing type and category override the static filters, even with undefined.
  // The attribute goes under its own name, as in `breed: [beagle]`. For all of accessories `kind`
  // is undefined, so the category falls back to `accessories`.
  return {
    ...staticFilters,
    listingType,
    category: kind ?? categoryLevel1,
    ...(attribute && { [attribute.name]: choice && [choice] }),
  };
};
