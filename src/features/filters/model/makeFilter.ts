/*
 * Builds the view model of one filter from its definition, the chosen category and the
 * marketplace. The name selects the definition, whose renderAs decides which options or limits are
 * worked out, and the texts are translated on the way. An undefined result means that the filter
 * is not offered, so callers have to drop it before they read its fields.
 */
import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import {
  type FilterOption,
  FilterRadioDefinitionListVariant,
  FilterRenderAs,
  type SelectOption,
} from '@/shared-common/filters/FilterDefinition';
import { filtersDefinitions } from '@/shared-common/filters/filtersDefinitions';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/shared-common/Translate';
import type { FilterViewModel, SelectFilterOption } from './FilterViewModel';
import { LONGEST_LIST_WITHOUT_SEARCH } from './listLengths';
import type { SearchLocationOption } from './SearchLocationOption';

/** The option that stands for no restriction. */
export const ALL = 'all';

export type FilterContext = {
  filters: Pick<ListingsFilters, 'category' | 'listingType' | 'location'>;
  categoriesInfo: CategoriesInfo;
  locationOptions: SearchLocationOption[];
  marketplace: MarketplaceConfig;
  translate: Translate;
};

/**
 * Six options are still short; the seventh makes the list long.
 */
const isLong = (options: readonly unknown[]) => options.length > LONGEST_LIST_WITHOUT_SEARCH;

const withAllFirst = (
  options: FilterOption[],
  title: string,
  { marketplace, translate }: FilterContext,
): FilterOption[] => {
  // Labels are sorted by the rules of the marketplace's language, not by character codes. The sort
  // works in place, so the caller has to pass an array of its own, as the one fresh from map is.
  // ALL is put in front after sorting and therefore stays first whatever its label.
  const { compare } = new Intl.Collator(marketplace.locale);
  return [
    { label: `${translate('common:all')} ${title}`, value: ALL },
    ...options.sort((a, b) => compare(a.label, b.label)),
  ];
};

/** The filter as the panel draws it, or nothing where it has nothing to offer. */
export const makeFilter = (name: string, context: FilterContext): FilterViewModel | undefined => {
  const definition = filtersDefinitions[name];
  // Callers may ask for names that have no definition.
  if (!definition) return undefined;

  const { categoriesInfo, marketplace, translate } = context;
  const { category, listingType, location } = context.filters;
  const title = translate(definition.title);
  const named = { name: definition.name, title };
  const translated = ({ key, value }: { key: string; value: string }) => ({ label: translate(key), value });
  // With isTranslated the key is already the text to show. Otherwise the value goes along as
  // count, so that a translation can contain the number or pick its plural form.
  const toSelectOptions = (options: SelectOption[]): SelectFilterOption[] =>
    options.map(({ key, value, isTranslated }) => ({
      label: isTranslated ? key : translate(key, { count: value }),
      value,
    }));

  switch (definition.renderAs) {
    case FilterRenderAs.Category: {
      // Texts are translated on both levels, and the options key is absent where a category has no
      // inner ones.
      const options = definition.makeOptions({ category, listingType, marketplace });
      return {
        ...named,
        renderAs: definition.renderAs,
        options: options.map((option) => ({
          ...translated(option),
          ...(option.options && { options: option.options.map(translated) }),
        })),
      };
    }
    case FilterRenderAs.CheckboxList: {
      // These options depend on the category, so there is no list before one is chosen.
      if (!category) return undefined;
      const options = definition.makeOptions({ category, categoriesInfo, translate, marketplace });
      if (!options.length) return undefined;
      // The length decides only where the definition leaves searchable undefined. An explicit
      // false wins even for a long list.
      const { renderAs, checkboxLabel, searchable = isLong(options) } = definition;
      return { ...named, renderAs, options, searchable, ...(checkboxLabel && { checkboxLabel }) };
    }
    case FilterRenderAs.RadioList: {
      if (!category) return undefined;
      const { renderAs, variant } = definition;
      const inOrder = definition.makeOptions({ category, marketplace }).map(translated);
      // Only the Radio variant gets ALL and alphabetical order; other variants keep the order of
      // the definition.
      const options =
        variant === FilterRadioDefinitionListVariant.Radio ? withAllFirst(inOrder, title, context) : inOrder;
      // ALL counts towards the length here: six options of the Radio variant become seven and can
      // be searched.
      return { ...named, renderAs, options, searchable: isLong(options), variant };
    }
    case FilterRenderAs.Location: {
      // The radius can depend on the chosen place, so it is worked out anew for each search.
      const { options, hidden, disabled, defaultValue, disabledValue } = definition.getRadius({
        marketplace,
        translate,
        location,
      });
      return {
        ...named,
        renderAs: definition.renderAs,
        radius: { options, hidden, disabled, defaultValue, disabledValue },
        searchLocationOptions: context.locationOptions,
      };
    }
    case FilterRenderAs.Height:
      return {
        ...named,
        renderAs: definition.renderAs,
        sizeFromOptions: toSelectOptions(definition.makeSizeFromOptions()),
        sizeToOptions: toSelectOptions(definition.makeSizeToOptions()),
      };
    case FilterRenderAs.Range: {
      const { renderAs, maxValue, getPrefix } = definition;
      const prefix = getPrefix?.(marketplace) ?? '';
      // The comparison with undefined lets a maxValue of 0 through, which a plain truth test would
      // drop.
      return { ...named, renderAs, prefix, ...(maxValue !== undefined && { maxValue }) };
    }
    case FilterRenderAs.Select:
      return {
        ...named,
        renderAs: definition.renderAs,
        options: toSelectOptions(definition.makeOptions()),
      };
    case FilterRenderAs.Switch:
      return { ...named, renderAs: definition.renderAs, label: translate(definition.label) };
    case FilterRenderAs.Text: {
      const { renderAs, placeholder, minLength, maxLength } = definition;
      return { ...named, renderAs, placeholder: translate(placeholder), minLength, maxLength };
    }
  }
};
