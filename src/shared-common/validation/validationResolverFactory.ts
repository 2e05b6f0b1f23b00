import type { FieldValues, Resolver, ResolverError } from 'react-hook-form';
import { type AnySchema, getIn, ValidationError } from 'yup';
import { toFormErrors } from './formErrors';

type Rules = { schema: AnySchema; prepare: (values: FieldValues) => FieldValues };

const rulesOf = new WeakMap<object, Rules>();

/**
 * Checks a form against a schema. Make it once per schema: `useForm({ resolver: validationResolverFactory(schema) })`.
 * `prepare` takes out what the form holds for later.
 */
export const validationResolverFactory = <TValues extends FieldValues, TContext = unknown, TOutput = TValues>(
  schema: AnySchema,
  prepare: (values: TValues) => TValues = (values) => values,
): Resolver<TValues, TContext, TOutput> => {
  const resolver: Resolver<TValues, TContext, TOutput> = async (values, context, { names = [] }) => {
    try {
      const checked = await schema.validate(prepare(values), {
        abortEarly: false,
        disableStackTrace: true,
        context,
      });
      return { values: checked, errors: {} };
    } catch (failure) {
      if (!ValidationError.isError(failure)) throw failure;
      // The schema's paths are the form's field names.
      const errors = toFormErrors(failure, names) as ResolverError<TValues>['errors'];
      return { values: {}, errors };
    }
  };
  rulesOf.set(resolver, { schema, prepare: prepare as Rules['prepare'] }); // gets the same form's values
  return resolver;
};

/** Whether a form with these values has to have this field. */
export const isFieldRequired = (resolver: object | undefined, name: string, values: FieldValues): boolean => {
  const rules = resolver && rulesOf.get(resolver);
  if (!rules) return false;
  try {
    const { schema, parent } = getIn(rules.schema, name, rules.prepare(values));
    // Some have to be there only beside others.
    const description = schema.describe({ parent });
    return 'optional' in description && !description.optional;
  } catch {
    return false; // the rules don't know it
  }
};
