/*
 * Connects the wizard's screen with the shared search. A new `opening` navigates to that screen
 * with the form's default values and two callbacks. Through them the screen reports its choices to
 * the form held here, and at the end asks it to submit. The submit replaces the filters and goes
 * to the listings.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { LISTINGS_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import { useListingsSearchCriteria } from '@/shared-frontend/search/useListingsSearchCriteria';
import { categoriesInfo, marketplace } from '@/sites';
import { useListingsFiltersWizardForm } from '../wizard/useListingsFiltersWizardForm';
import type { WizardParams } from '../wizard/WizardParams';
import { createListingFiltersWizardDefaultValue } from '../wizard/wizardForm';
import type { WizardValue } from '../wizard/wizardState';
import { makeWizardResultFilters } from './makeWizardResultFilters';

/** Opens the wizard at every new `opening`, keeps what it reports, and searches for it in the end. */
export const useWizardOpening = (opening: number) => {
  const navigation = useNavigation();
  const { filters, staticFilters, resetFilters } = useListingsSearchCriteria();
  const wizard = useListingsFiltersWizardForm({
    context: filters,
    categoriesInfo,
    marketplace,
    onSubmit: (values) => {
      resetFilters(makeWizardResultFilters(values, { staticFilters, categoriesInfo }));
      // Without `pop` a second feed would be put on top of the first.
      navigation.navigate(TAB_ROUTE.Listings, { screen: LISTINGS_ROUTE.ListingsAll, pop: true });
    },
  });

  // Reports all three levels each time, from the broadest to the narrowest. A level that is
  // missing from the value is cleared, and a call without a value clears them all.
  const take = (value: WizardValue = {}) => {
    wizard.onCategoryLevel1Change(value.categoryLevel1?.value);
    wizard.onCategoryLevel2Change(value.categoryLevel2?.value);
    wizard.onMainAttributeChange(value.mainAttribute?.value);
  };

  // An effect event reads the form and the filters of the latest render, without making them
  // reasons to open the wizard again.
  const open = useEffectEvent(() => {
    const params: WizardParams = {
      defaultValue: createListingFiltersWizardDefaultValue(wizard.defaultValues),
      onChange: take,
      onSearch: () => wizard.onSearch(),
    };
    navigation.navigate(LISTINGS_ROUTE.Search, params);
  });
  // It runs on mounting too, so the opening that first mounts the form already counts. After that
  // only another number opens the wizard.
  useEffect(() => open(), [opening]);
};
