import type { SetValueOptions } from '@/mobile-ui-library/form/FormContract';
import type { MarketplaceConfig } from '@/shared-common/MarketplaceConfig';
import type { UploadType } from '@/shared-common/schema.generated';

export const MyAccountProfileFormFieldRenderAs = {
  GooglePlaces: 0,
  PhoneNumber: 1,
  UploadMedia: 2,
  Datepicker: 3,
  Categories: 4,
  Breeds: 5,
  Checkbox: 6,
  Select: 7,
  Text: 8,
  Password: 9,
  InfoText: 10,
  LabeledText: 11,
  UploadBreederMedia: 12,
  PreferredContactMethod: 13,
  CheckboxWithHelperText: 14,
  SecondaryPhoneNumberLink: 15,
  Email: 16,
} as const;
export type MyAccountProfileFormFieldRenderAs =
  (typeof MyAccountProfileFormFieldRenderAs)[keyof typeof MyAccountProfileFormFieldRenderAs];

/** What the form engine needs of a form. Methods, so that a form with typed names fits. */
export type ProfileFormHandle = {
  register(name: string): unknown;
  unregister(name?: string | readonly string[]): void;
  watch(name: string): unknown;
  setValue(name: string, value: unknown, options?: SetValueOptions): void;
  requires?(name: string): boolean;
  trigger(name?: string | readonly string[]): Promise<boolean>;
  formState: { errors: object };
};

/** What a form knows beside its values. Conditions read it. */
export type ProfileFormData = {
  marketplace?: MarketplaceConfig;
  /** The account is run by a marketer, who edits its phone numbers in place. */
  isMarketerBreederUser?: boolean;
  isMarketerUser?: boolean;
};

export type FieldOption = { value: string; key?: string; label?: string };
/** Keys of the string table. */
export type FieldInfo = { title?: string; description?: string; tip?: string };
/** The choice of breeds within one category, which is its `name`. */
export type BreedsControl = { name: string; label: string; placeholder: string; options: FieldOption[] };

/** One field of an account form. Texts are keys of the string table. */
export type MyAccountProfileFormField<TData extends ProfileFormData = ProfileFormData> = {
  /** Where the value stands in the form. A place from the picker always lands at "location". */
  name: string;
  renderAs?: MyAccountProfileFormFieldRenderAs;
  hidden?: boolean;
  /** Decides alone, over `hidden`. */
  showCondition?(data?: TData): boolean;
  label?: string;
  i18nValues?: Record<string, unknown>;
  placeholder?: string;
  /** For a labelled text the text itself. */
  description?: string;
  info?: FieldInfo;
  helperText?: string;
  disabled?: boolean;
  disabledCondition?(data?: TData): boolean;
  /** For a stored phone number that nobody has to have. */
  canBeDeleted?: boolean;
  options?: FieldOption[];
  controls?: BreedsControl[];
  counter?: { minCharLimit?: number; maxCharLimit?: number };
  uploadType?: UploadType;
  /** For media of which some are probably stored already. */
  isLoading?: boolean;
};

export const isShown = <TData extends ProfileFormData>(
  { showCondition, hidden }: MyAccountProfileFormField<TData>,
  data?: TData,
) => (showCondition ? showCondition(data) : !hidden);
