/*
 * Works out, from the options and the chosen category, which list to show and whether back leaves
 * the screen. It keeps no state, so the row, the screen and the header get the same answer for the
 * same input.
 */
import { findCategoryLevels } from '@/shared-frontend/search/findCategoryLevels';
import type { CategoryFilterOption } from '../model/FilterViewModel';

const isSeveral = <T>(list?: readonly T[]) => (list?.length ?? 0) > 1;

/** Which level of the site's categories is shown for the chosen one, and where "back" leads from there. */
export const findCategoryLevel = (options: CategoryFilterOption[], chosen?: string) => {
  const { categoryLevel1, categoryLevel2 } = findCategoryLevels(chosen);
  const parent = options.find(({ value }) => value === categoryLevel1);
  const [only] = options;
  const isOnlyOne = options.length === 1;

  // A list of one is never shown. A site's only category is skipped in favour of what is below it,
  // and a parent with fewer than two options leaves the top level on show.
  const findCategories = () => {
    if (isOnlyOne) return isSeveral(only?.options) ? (only?.options ?? []) : [];
    return isSeveral(parent?.options) ? (parent?.options ?? []) : options;
  };
  // Both levels are searched, as the choice may be a top category or one below it.
  const currentCategory = options
    .flatMap((option): CategoryFilterOption[] => [...(option.options ?? []), option])
    .find(({ value }) => value === chosen);
  // For a choice on the first level, parent is that category itself and so doesn't count as a
  // parent.
  const parentCategory = categoryLevel2 ? parent : undefined;

  return {
    categories: findCategories(),
    currentCategory,
    parentCategory,
    shouldCloseOnBack: isOnlyOne || !currentCategory || !(currentCategory.options || parentCategory),
  };
};
