import type { CategoriesInfo } from '@/shared-common/catalogue/CategoriesInfo';
import type { ListingsFilters } from '@/shared-common/filters/ListingsFilters';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { Translate } from '@/shared-common/Translate';

export const FilterRenderAs = {
  Category: 'category',
  CheckboxList: 'checkboxList',
  Location: 'location',
  RadioList: 'radioList',
  Range: 'range',
  Select: 'select',
  Switch: 'switch',
  Text: 'text',
  Height: 'height',
} as const;
export type FilterRenderAs = (typeof FilterRenderAs)[keyof typeof FilterRenderAs];

/** How the options of a checkbox list are drawn, where not as plain labels. */
export const FilterCheckboxLabel = { Rating: 'rating' } as const;
export type FilterCheckboxLabel = (typeof FilterCheckboxLabel)[keyof typeof FilterCheckboxLabel];

/** `Radio` lists are sorted by label and begin with "all"; `Card` lists stay as they are. */
export const FilterRadioDefinitionListVariant = { Card: 'Card', Radio: 'Radio' } as const;
export type FilterRadioDefinitionListVariant =
  (typeof FilterRadioDefinitionListVariant)[keyof typeof FilterRadioDefinitionListVariant];

/** One active filter in words, such as "£100 - £500". */
export type FilterChip = { key: string; label: string; filterName: string; value?: unknown };

export type FilterOption = { label: string; value: string };
/** An option whose `key` is still to be translated. */
export type KeyedOption = { key: string; value: string };
export type SelectOption = { key: string; value: string | number; isTranslated: boolean };
export type CategoryOption = KeyedOption & { options?: KeyedOption[] };

type UrlValue = string | number | boolean;
/** A record adds its own members to the address, anything else stands under the filter's key. */
export type FilterUrlPart = UrlValue | readonly UrlValue[] | Readonly<Record<string, UrlValue>> | undefined;

export type MakeFilterOptions = (context: {
  category?: string;
  categoriesInfo: CategoriesInfo;
  translate: Translate;
  marketplace: MarketplaceConfig;
}) => FilterOption[];

export type RadiusPicker = {
  name: 'radius';
  renderAs: typeof FilterRenderAs.Select;
  options: { label: string; value: number }[];
  hidden: boolean;
  disabled: boolean;
  defaultValue: number;
  disabledValue: number;
  injectEmptyOption: false;
};

type Widget =
  | {
      renderAs: typeof FilterRenderAs.Category;
      makeOptions: (context: {
        category?: string;
        listingType?: string;
        marketplace: MarketplaceConfig;
      }) => CategoryOption[];
    }
  | {
      renderAs: typeof FilterRenderAs.CheckboxList;
      makeOptions: MakeFilterOptions;
      checkboxLabel?: FilterCheckboxLabel;
      visibleOptions?: number;
      /** Without it, lists of more than 6 options can be searched. */
      searchable?: boolean;
    }
  | {
      renderAs: typeof FilterRenderAs.RadioList;
      makeOptions: (context: { category?: string; marketplace: MarketplaceConfig }) => KeyedOption[];
      variant: FilterRadioDefinitionListVariant;
      visibleOptions?: number;
    }
  | {
      renderAs: typeof FilterRenderAs.Location;
      getRadius: (context: {
        marketplace: MarketplaceConfig;
        translate: Translate;
        location?: unknown;
      }) => RadiusPicker;
    }
  | {
      renderAs: typeof FilterRenderAs.Range;
      maxValue?: number;
      getPrefix?: (marketplace: MarketplaceConfig) => string;
    }
  | { renderAs: typeof FilterRenderAs.Select; makeOptions: () => SelectOption[]; injectEmptyOption: true }
  | {
      renderAs: typeof FilterRenderAs.Height;
      makeSizeFromOptions: () => SelectOption[];
      makeSizeToOptions: () => SelectOption[];
      injectEmptyOption: true;
    }
  | { renderAs: typeof FilterRenderAs.Switch; label: string }
  | { renderAs: typeof FilterRenderAs.Text; placeholder: string; minLength: number; maxLength: number };

/**
 * All that is known of one filter of the search. Values come from screens, saved searches and links alike, so every
 * member takes any value and gives nothing for one that is not of the filter's shape.
 */
export type FilterDefinition = Widget & {
  name: string;
  title: string;
  /** Whether the filter is offered for the current search; without it, always. */
  showCondition?: (filters: ListingsFilters, marketplace: MarketplaceConfig) => boolean;
  /** From the value that the search holds to the one that the widget edits, and back. */
  filterToValue?: (value: unknown, marketplace: MarketplaceConfig) => unknown;
  valueToFilter?: (
    value: unknown,
    marketplace: MarketplaceConfig,
    options?: { shouldConvertToUnit: boolean },
  ) => unknown;
  transformFilterToUrl: (
    value: unknown,
    translate: Translate,
    filters: ListingsFilters,
    marketplace: MarketplaceConfig,
  ) => FilterUrlPart;
  transformFilterToChips?: (
    value: unknown,
    translate: Translate,
    marketplace: MarketplaceConfig,
  ) => FilterChip[];
};
