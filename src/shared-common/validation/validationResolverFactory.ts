import type { FieldValues, Resolver, ResolverError } from 'react-hook-form';
import { type AnySchema, ValidationError } from 'yup';
import { toFormErrors } from './formErrors';

/** Checks a form against a schema. Make it once per schema: `useForm({ resolver: validationResolverFactory(schema) })`. */
export const validationResolverFactory =
  <TValues extends FieldValues, TContext = unknown, TOutput = TValues>(
    schema: AnySchema,
  ): Resolver<TValues, TContext, TOutput> =>
  async (values, context, { names = [] }) => {
    try {
      const checked = await schema.validate(values, { abortEarly: false, disableStackTrace: true, context });
      return { values: checked, errors: {} };
    } catch (failure) {
      if (!ValidationError.isError(failure)) throw failure;
      // The schema's paths are the form's field names.
      const errors = toFormErrors(failure, names) as ResolverError<TValues>['errors'];
      return { values: {}, errors };
    }
  };
