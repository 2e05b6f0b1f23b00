import type { FilterOption } from '@/shared-common/filters/FilterDefinition';
import { ALL } from '../model/makeFilter';

/** The options that a value stands for, in the value's own order. Nothing chosen is the choice of all. */
export const findChosen = <TOption extends FilterOption>(options: TOption[], value: unknown): TOption[] => {
  const values = Array.isArray(value) ? value : [value ?? ALL];
  return values.flatMap((each) => options.find((option) => option.value === each) ?? []);
};

/** The labels of the chosen options, in the order in which they are offered. */
export const describeChosen = (options: FilterOption[], value: unknown) => {
  const chosen = new Set(findChosen(options, value));
  return options
    .filter((option) => chosen.has(option) && option.value !== ALL)
    .map(({ label }) => label)
    .join(', ');
};

/** What a list shows: `first` before the others, and only what contains the text searched for. */
export const arrangeOptions = (options: FilterOption[], first: FilterOption[], search: string) => {
  const top = new Set(first);
  const wanted = search.trim().toLowerCase();
  return [
    ...options.filter((option) => top.has(option)),
    ...options.filter((option) => !top.has(option)),
  ].filter(({ label }) => label.toLowerCase().includes(wanted));
};
