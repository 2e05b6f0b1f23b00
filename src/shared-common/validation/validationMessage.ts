import type { SchemaConfig } from './SchemaConfig';

/** A key of the texts in "validation", with the values that its text may name. */
export type ValidationErrorMessage = {
  key: string;
  values?: unknown;
  /** The key says all there is to say about the failure. */
  transformError?: true;
};

type FailureParams = {
  value?: unknown;
  originalValue?: unknown;
  originalPath: string;
  spec: { meta?: SchemaConfig };
  disableStackTrace?: boolean;
};
export type MessageMaker = (params: FailureParams) => ValidationErrorMessage;

const withoutValue = ({
  spec,
  disableStackTrace,
  value,
  originalValue,
  originalPath,
  ...rule
}: FailureParams) => ({
  ...rule,
  // With a label set, the builder's own `path` is the label.
  path: originalPath,
});

/** For the rules of passwords: what was typed may not stand in a form's errors. */
export const messageWithoutValue =
  (key: string): MessageMaker =>
  (params) => ({ key, values: withoutValue(params) });

/** Everything that is known of the failure. */
export const messageWithParams =
  (key: string): MessageMaker =>
  (params) => {
    const { value, originalValue, spec } = params;
    const typed = spec.meta?.inputType === 'password' ? {} : { value, originalValue };
    return { key, values: { ...withoutValue(params), ...typed } };
  };

export const messageWithValue =
  (key: string): MessageMaker =>
  ({ value, originalPath }) => ({ key, values: { value, path: originalPath } });
