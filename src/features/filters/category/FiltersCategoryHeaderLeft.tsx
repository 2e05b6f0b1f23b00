/*
 * Gives the category screen a back button that follows the levels. The default behaviour is
 * switched off, since going up changes the search and leaves the same screen open.
 */
import { NavigationBackButton } from '@/navigation/NavigationBackButton';
import { useFiltersNavigation } from '../useFiltersNavigation';
import { useFiltersCategory } from './useFiltersCategory';

/** Goes up a level before it leaves. */
export const FiltersCategoryHeaderLeft = () => {
  const { shouldCloseOnBack, goUp } = useFiltersCategory();
  const { backToFilters } = useFiltersNavigation();
  return <NavigationBackButton disableDefaultBehavior onBack={shouldCloseOnBack ? backToFilters : goUp} />;
};
