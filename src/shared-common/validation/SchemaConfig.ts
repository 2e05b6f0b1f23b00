/** What a schema tells of the form control for its field. */
export interface SchemaConfig {
  testId?: string;
  inputType?: 'password' | 'select' | 'validators';
  options?: readonly { value: string; label: string }[];
  [field: string]: unknown;
}
