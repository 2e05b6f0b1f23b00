import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findCategoryAttributes } from '@/shared-common/catalogue/findCategoryAttributes';

export const findParentBreedAttributes = ({
  categoriesInfo,
  category,
  fieldName,
}: {
  categoriesInfo: CategoriesInfo;
  category?: string | null;
  fieldName: string;
}) => findCategoryAttributes(categoriesInfo, category).find(({ name }) => name === fieldName);
