/*
 * Translates filters into the attribute constraints of the search input. Registrations chosen
 * under `support` are first expanded and laid over the filters, then each entry becomes no
 * constraint, one, or, for the sex of litters, up to two. Names that `Attribute` does not hold are
 * dropped.
 */
import { Attribute } from '@/shared-common/catalogue/Attribute';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findCategoryAttributes } from '@/shared-common/catalogue/findCategoryAttributes';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { isRecord } from '@/shared-common/filters/isRecord';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import { isSupportFilterAttributeOption } from '@/shared-common/filters/supportFilter';
import type { ListingAttributeFilterInput } from '@/shared-common/schema.generated';

/** Names of attributes too, but the search has members of its own for these. */
const namedFilters: string[] = [Attribute.category, Attribute.location, Attribute.price];

/** A registration chosen among the popular filters stands for every registry of its category. */
const findSupportAttributes = ({ support, category }: ListingsFilters, categoriesInfo: CategoriesInfo) =>
  Object.fromEntries(
    (support ?? [])
      .filter((name) => isSupportFilterAttributeOption(name, category))
      .map((name) => {
        const attribute = findCategoryAttributes(categoriesInfo, category).find(
          (entry) => entry.name === name,
        );
        // An attribute without options is a plain yes or no, asked for as the text 'true'.
        return [name, attribute?.options.length ? attribute.options : 'true'];
      }),
  );

/** Litters have no sex, they have numbers of females and males. */
const makeSexCounts = (options: unknown[]): ListingAttributeFilterInput[] =>
  [
    { key: Attribute.numberOfFemales, sex: '.female' },
    { key: Attribute.numberOfMales, sex: '.male' },
  ]
    .filter(({ sex }) => options.some((option) => String(option).includes(sex)))
    .map(({ key }) => ({ key, integer: { gt: 0 } }));

/**
 * A range keeps its own members and a plain value becomes a list of strings: 3 gives ['3'].
 */
const makeConstraint = (key: string, value: unknown): ListingAttributeFilterInput[] => {
  // A record with neither `integer` nor `ages` gives no constraint. `key` comes last, so a member
  // of that name in the value cannot replace it.
  if (isRecord(value)) return 'integer' in value || 'ages' in value ? [{ ...value, key }] : [];
  return [{ key, value: (Array.isArray(value) ? value.filter(Boolean) : [value]).map(String) }];
};

export const makeAttributeConstraints = ({
  filters,
  categoriesInfo,
  isPetListingSearchEnabled,
}: {
  filters: ListingsFilters;
  categoriesInfo: CategoriesInfo;
  isPetListingSearchEnabled: boolean;
}): ListingAttributeFilterInput[] => {
  const { category } = filters;
  // Dogs and cats are searched as litters unless pet search is on; other categories keep the sex
  // attribute.
  const isLitterSearch =
    !isPetListingSearchEnabled && (category === PetsSubcategory.Dogs || category === PetsSubcategory.Cats);

  // The spread order matters: a registration under `support` replaces a filter of the same name,
  // so one chosen registry gives way to the full list.
  return Object.entries({ ...filters, ...findSupportAttributes(filters, categoriesInfo) }).flatMap(
    ([name, value]) => {
      // `hasOwn` keeps out inherited names such as 'constructor', which a plain lookup would find.
      // Zero, false and empty text give no constraint.
      if (!value || namedFilters.includes(name) || !Object.hasOwn(Attribute, name)) return [];
      return name === Attribute.sex && isLitterSearch && Array.isArray(value)
        ? makeSexCounts(value)
        : makeConstraint(name, value);
    },
  );
};
