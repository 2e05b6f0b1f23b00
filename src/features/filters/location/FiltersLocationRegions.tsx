import { RegionsCheckboxes } from './RegionsCheckboxes';
import { type RegionsProps, useSearchLocationOptions } from './useSearchLocationOptions';

/** The regions around a town, each to be left out of the search. */
export const FiltersLocationRegions = (props: RegionsProps) =>
  useSearchLocationOptions(props).map((group) => <RegionsCheckboxes key={group.name} {...group} />);
