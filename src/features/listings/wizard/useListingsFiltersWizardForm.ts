/*
 * Keeps the chosen categories, attribute and listing type in a form, next to location and keyword,
 * and validates them on submit. Each change reported by the wizard is turned into a full set of
 * values by the functions of wizardForm, and write stores the difference. When the search context
 * changes, its categories and listing type are written over the held ones.
 */
import { useEffect, useEffectEvent } from 'react';
import type { Resolver } from 'react-hook-form';
import { useForm } from '@/mobile-ui-library/form/useForm';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import {
  changeCategoryLevel1,
  changeCategoryLevel2,
  makeWizardFormDefaults,
  type WizardFormValues,
} from './wizardForm';
import { wizardFormSchema } from './wizardFormSchema';

/** Made at the first search: the rules would hold up the first results. */
const resolver: Resolver<WizardFormValues> = (...form) =>
  validationResolverFactory<WizardFormValues>(wizardFormSchema)(...form);
/**
 * The fields that write may touch. Location and keyword are left out, so a change of category
 * keeps them.
 */
const choices = ['categoryLevel1', 'categoryLevel2', 'mainAttribute', 'listingType'] as const;
const fields = [...choices, 'location', 'keyword'] as const;

/** Holds what the wizard reports, since the wizard's own screen goes away with its last choice. */
export const useListingsFiltersWizardForm = ({
  context,
  categoriesInfo,
  marketplace,
  onSubmit,
}: {
  context: Pick<ListingsFilters, 'category' | 'listingType'>;
  categoriesInfo: CategoriesInfo;
  marketplace: MarketplaceConfig;
  onSubmit: (values: WizardFormValues) => void;
}) => {
  const defaultValues = makeWizardFormDefaults(context, { categoriesInfo, marketplace });
  const form = useForm<WizardFormValues>({ defaultValues, resolver, mode: 'onChange' });
  const { categoryLevel1, categoryLevel2, listingType } = defaultValues;

  // Sets only the fields that differ, so reporting the same choice again causes no form updates.
  const write = (values: WizardFormValues) => {
    for (const name of choices) {
      if (form.getValues(name) !== values[name]) form.setValue(name, values[name]);
    }
  };

  const register = useEffectEvent(() => {
    for (const name of fields) form.register(name);
  });
  const unregister = useEffectEvent(() => form.unregister(fields));
  useEffect(() => {
    register();
    return () => unregister();
  }, []);

  const follow = useEffectEvent((defaults: WizardFormValues) => write({ ...form.getValues(), ...defaults }));
  // Depends on the three plain values, because defaultValues is a new object at each render and
  // would overwrite the person's choices every time.
  useEffect(
    () => follow({ categoryLevel1, categoryLevel2, listingType }),
    [categoryLevel1, categoryLevel2, listingType],
  );

  return {
    defaultValues,
    // Report level 1 before level 2 and the attribute: a changed level 1 clears both, and would
    // take away values written earlier.
    onCategoryLevel1Change: (category?: string) =>
      write(changeCategoryLevel1(form.getValues(), category, { categoriesInfo, defaults: defaultValues })),
    onCategoryLevel2Change: (category?: string) =>
      write(changeCategoryLevel2(form.getValues(), category, marketplace)),
    onMainAttributeChange: (mainAttribute?: string) => write({ ...form.getValues(), mainAttribute }),
    onSearch: form.handleSubmit(onSubmit),
    form,
  };
};
