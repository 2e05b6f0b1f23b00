import type { AnySchema } from 'yup';
import { schemaBuilder } from '@/shared-common/validation/schemaBuilder';

/** For tables of cases: "path: key" of every failed rule, only the key where the whole value fails. */
export const failuresOf = (schema: AnySchema, value: unknown, context?: object): string[] => {
  try {
    schema.validateSync(value, { abortEarly: false, context });
    return [];
  } catch (failure) {
    if (!schemaBuilder.ValidationError.isError(failure)) throw failure;
    const failures = failure.inner.length > 0 ? failure.inner : [failure];
    return failures.map(({ path, message }) => (path ? `${path}: ` : '') + (Object(message).key ?? message));
  }
};
