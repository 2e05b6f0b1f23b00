import type { FilterOption, MakeFilterOptions } from '@/shared-common/filters/FilterDefinition';

/** Texts and order of an option list never change while the app runs, but drawing asks for them every time. */
export const oncePerCategory = (makeOptions: MakeFilterOptions): MakeFilterOptions => {
  const made = new Map<string | undefined, FilterOption[]>();
  return (context) => {
    const options = made.get(context.category) ?? makeOptions(context);
    // An empty one may fill yet.
    if (options.length) made.set(context.category, options);
    return options;
  };
};
