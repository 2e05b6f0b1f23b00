export type SetValueOptions = { shouldValidate?: boolean; shouldDirty?: boolean };

/** What a field needs of its form. Methods, so that a form with typed names fits. */
export type FormContract = {
  name: string;
  register?(name: string): unknown;
  unregister?(name?: string | readonly string[]): void;
  watch(name: string): unknown;
  setValue(name: string, value: unknown, options?: SetValueOptions): void;
  /** Whether the form's rules want this field: screen readers say so. */
  requires?(name: string): boolean;
  error?: FieldError;
};

/** `message` is a text, or what the validation rules make: a key of "validation" with its values. */
export type FieldError = { message?: unknown };
