import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findCategoryAttributes } from '@/shared-common/catalogue/findCategoryAttributes';
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';

/** An attribute's options in catalogue order, each with the key of its text. */
export const makeAttributeOptions = ({
  attributeName,
  category,
  categoriesInfo,
}: {
  attributeName: string;
  category?: string;
  categoriesInfo: CategoriesInfo;
}) => {
  const attribute = findCategoryAttributes(categoriesInfo, category).find(
    ({ name }) => name === attributeName,
  );
  return (attribute?.options ?? []).map((value) => ({ key: makeAttributeOptionKey(value), value }));
};

/** Kinds of pets have no listing types of their own in the catalogue: those of all pets hold. */
export const findDefaultListingTypeByCategory = ({
  categoriesInfo,
  category,
}: {
  categoriesInfo: CategoriesInfo;
  category?: string;
}): string | undefined =>
  makeAttributeOptions({
    attributeName: Attribute.listingType,
    category: category?.split('.')[0],
    categoriesInfo,
  })[0]?.value;
