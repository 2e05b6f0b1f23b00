import { RegionsCheckboxes } from './RegionsCheckboxes';
import { type RegionsProps, useSearchLocationOptions } from './useSearchLocationOptions';

/** The regions around a town, each to be left out of the search. */
export const FiltersLocationRegions = (props: RegionsProps) => {
  const regions = useSearchLocationOptions(props);
  return (
    <>
      {regions.adminRegion1Options.length > 0 && (
        <RegionsCheckboxes
          name="adminRegion1"
          options={regions.adminRegion1Options}
          filterValue={regions.adminRegion1Value}
          onChange={regions.onAdminRegion1Change}
        />
      )}
      {regions.adminRegion2Options.length > 0 && (
        <RegionsCheckboxes
          name="adminRegion2"
          options={regions.adminRegion2Options}
          filterValue={regions.adminRegion2Value}
          onChange={regions.onAdminRegion2Change}
        />
      )}
    </>
  );
};
