import type { CarriedSettings } from '@/shared-common/CarriedSettings';
import type { Category } from '@/shared-common/enums/Category';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';

type Segmentation = CarriedSettings['listingTypeSegmentationConfig'];

/** The steps in which an advert gets its category and listing type, made from what the site offers. */
export const segmentListingTypes = (
  site: Pick<MarketplaceConfig, 'categories' | 'subcategories' | 'listingTypesByCategory'>,
  {
    stepsTitle = { subcategory: 'addListing:wantToCreateAnAdFor', listingType: 'addListing:andListItAs' },
    segmented = site.categories,
  }: { stepsTitle?: Segmentation['stepsTitle']; segmented?: readonly Category[] } = {},
): Segmentation => {
  const listingTypesOf = (key: string) => site.listingTypesByCategory[key] ?? [];
  const structure = segmented.map((category) => {
    const subcategories = site.subcategories[category] ?? [];
    const subcategoryListingTypes = Object.fromEntries(
      subcategories.map((key) => [key, listingTypesOf(key)]),
    );
    return [
      category,
      { subcategories, listingTypes: listingTypesOf(category), subcategoryListingTypes },
    ] as const;
  });
  return { categories: site.categories, stepsTitle, categoryStructure: Object.fromEntries(structure) };
};
