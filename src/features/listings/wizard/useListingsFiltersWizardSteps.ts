/*
 * Describes the wizard's three questions for one site: main category, kind within it, and the main
 * attribute of that kind, such as a breed. Each step computes its title and options from the value
 * chosen so far, so the steps themselves hold no choices. An option's isLast tells the reducer to
 * end there instead of opening a further step. The hook builds the steps once per mounted
 * component, so a later change of site or locale doesn't rebuild them.
 */
import { useState } from 'react';
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import { findCategoryMainAttribute } from '@/shared-common/catalogue/findCategoryAttributes';
import { makeAttributeOptions } from '@/shared-common/catalogue/makeAttributeOptions';
import { makeActiveCategoriesLevel1, makeCategoriesLevel2 } from '@/shared-common/filters/makeCategories';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/shared-common/Translate';
import { findPreselectedActiveCategories } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import type { StepConfiguration, WizardOption, WizardValue } from './wizardState';

/** The option that stands for every value of a step. */
export const LISTINGS_FILTERS_WIZARD_EMPTY_OPTION = 'all';

export type WizardSite = {
  t: Translate;
  /** Of the texts, to sort them by. */
  locale: string;
  categoriesInfo: CategoriesInfo;
  marketplace: MarketplaceConfig;
};

/**
 * Choosing everything ends the wizard, since there is no single category left to ask further
 * about.
 */
const makeAllOption = (label: string): WizardOption => ({
  label,
  value: LISTINGS_FILTERS_WIZARD_EMPTY_OPTION,
  isLast: true,
});

export const makeWizardSteps = ({ t, locale, categoriesInfo, marketplace }: WizardSite) => {
  // What the site preselects decides which later step counts as first, that is, has nothing before
  // it to go back to.
  const preselected = findPreselectedActiveCategories({ marketplace });
  const categories = makeActiveCategoriesLevel1({ marketplace }).map(({ key, value }) => ({
    label: t(key),
    value,
  }));
  const { compare } = new Intl.Collator(locale);
  // Sorts a copy by the translated label, so the source array keeps its order. Sites without the
  // setting keep the order of their configuration.
  const sort = (options: WizardOption[]) =>
    marketplace.shouldSortSearchBoxOptions ? [...options].sort((a, b) => compare(a.label, b.label)) : options;
  // Gives nothing until a main category is chosen, which leaves the attribute step with an empty
  // title and no options.
  const findMainAttribute = ({ categoryLevel1, categoryLevel2 }: WizardValue = {}) =>
    categoryLevel1 && findCategoryMainAttribute(categoriesInfo, categoryLevel2?.value);

  const categoriesLevel1: StepConfiguration = {
    id: 'CategoryLevel1',
    isFirst: true,
    searchable: false,
    getTitle: () => t('common:chooseCategory'),
    getOptions: () => categories,
  };

  const categoriesLevel2: StepConfiguration = {
    id: 'CategoryLevel2',
    isFirst: Boolean(preselected.categoryLevel1),
    searchable: false,
    getTitle: () => t('common:chooseCategory'),
    getOptions: ({ categoryLevel1 } = {}, settings) => {
      // Kinds exist only within a main category, so without one the step is empty.
      if (!categoryLevel1) return [];
      const kinds = makeCategoriesLevel2({
        subcategories: marketplace.subcategories,
        categoryLevel1: categoryLevel1.value,
      }).map(({ key, value }) => ({
        label: t(key),
        value,
        isLast: !findCategoryMainAttribute(categoriesInfo, value),
      }));
      // With a single main category the kinds keep the configured order, even on sites that sort.
      const options = categories.length > 1 ? sort(kinds) : kinds;
      // The caller decides by the count without the extra option. Under the reducer's rule of more
      // than one, two kinds become three options, while one kind stays alone and can be passed
      // over. Without settings nothing is added.
      return settings?.shouldAddAllOption(options.length)
        ? [makeAllOption(`${t('common:all')} ${categoryLevel1.label}`), ...options]
        : options;
    },
  };

  const mainAttributeOptions: StepConfiguration = {
    id: 'MainAttribute',
    isFirst: Boolean(preselected.categoryLevel2),
    searchable: true,
    getTitle: (value) => {
      const attribute = findMainAttribute(value);
      return attribute ? t(`home:searchTitle.${attribute.name}`) : '';
    },
    getOptions: (value) => {
      const attribute = findMainAttribute(value);
      if (!attribute) return [];
      const options = sort(
        makeAttributeOptions({
          attributeName: attribute.name,
          category: value?.categoryLevel2?.value,
          categoriesInfo,
        }).map((option) => ({ label: t(option.key), value: option.value, isLast: true })),
      );
      // Two values become three options with the one for all; a single value stays alone, as
      // choosing all would mean the same.
      return options.length > 1
        ? [makeAllOption(t(`home:searchAllOption.${attribute.name}`)), ...options]
        : options;
    },
  };

  // The order matters: Object.values turns this object into the list of steps, and the reducer
  // finds the next one by its position.
  return { categoriesLevel1, categoriesLevel2, mainAttributeOptions };
};

/** What the wizard asks on this site. */
export const useListingsFiltersWizardSteps = (site: WizardSite) => useState(() => makeWizardSteps(site))[0];
