/*
 * Describes the filters in the form in which the panel draws them. Each kind carries its own
 * literal in renderAs, so a check of that field narrows the union to the one type whose extra
 * fields are then available. Texts in these types are final, and no translation keys are left for
 * the components to resolve.
 */
import type {
  FilterCheckboxLabel,
  FilterOption,
  FilterRadioDefinitionListVariant,
  FilterRenderAs,
  RadiusPicker,
} from '@/shared-common/filters/FilterDefinition';
import type { SearchLocationOption } from './SearchLocationOption';

/**
 * TKind is the name of a member of FilterRenderAs, so a misspelt or removed kind fails to compile.
 */
type Kind<TKind extends keyof typeof FilterRenderAs> = {
  renderAs: (typeof FilterRenderAs)[TKind];
  /** Also the name under which the criteria hold the filter's value. */
  name: string;
  title: string;
};

/**
 * Nesting ends after one level, as the inner options are plain ones.
 */
export type CategoryFilterOption = FilterOption & { options?: FilterOption[] };
export type SelectFilterOption = { label: string; value: string | number };

export type CategoryViewModel = Kind<'Category'> & { options: CategoryFilterOption[] };
export type CheckboxListViewModel = Kind<'CheckboxList'> & {
  options: FilterOption[];
  searchable: boolean;
  /**
   * Left out for ordinary text labels.
   */
  checkboxLabel?: FilterCheckboxLabel;
};
export type LocationViewModel = Kind<'Location'> & {
  radius: Pick<RadiusPicker, 'options' | 'hidden' | 'disabled' | 'defaultValue' | 'disabledValue'>;
  searchLocationOptions: SearchLocationOption[];
};
export type HeightViewModel = Kind<'Height'> & {
  sizeFromOptions: SelectFilterOption[];
  sizeToOptions: SelectFilterOption[];
};
export type RadioListViewModel = Kind<'RadioList'> & {
  options: FilterOption[];
  searchable: boolean;
  variant: FilterRadioDefinitionListVariant;
};
/**
 * Without maxValue the definition sets no upper limit.
 */
export type RangeViewModel = Kind<'Range'> & { prefix: string; maxValue?: number };
export type SelectViewModel = Kind<'Select'> & { options: SelectFilterOption[] };
export type SwitchViewModel = Kind<'Switch'> & { label: string };
export type TextViewModel = Kind<'Text'> & { placeholder: string; minLength: number; maxLength: number };

/** One filter of the panel with all its texts, ready to be drawn. */
export type FilterViewModel =
  | CategoryViewModel
  | CheckboxListViewModel
  | LocationViewModel
  | HeightViewModel
  | RadioListViewModel
  | RangeViewModel
  | SelectViewModel
  | SwitchViewModel
  | TextViewModel;
