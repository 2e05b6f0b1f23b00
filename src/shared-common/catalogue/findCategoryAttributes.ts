import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';

/** Always a list of its own, so that callers may change it. */
export const findCategoryAttributes = (categoriesInfo: CategoriesInfo, category?: string | null) =>
  ((category && Object.hasOwn(categoriesInfo, category) && categoriesInfo[category]) || []).filter(Boolean);

export const findCategoryMainAttribute = (categoriesInfo: CategoriesInfo, category?: string | null) =>
  findCategoryAttributes(categoriesInfo, category).find(({ isMainAttribute }) => isMainAttribute);
