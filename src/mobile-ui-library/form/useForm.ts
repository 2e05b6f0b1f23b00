import {
  type FieldPath,
  type FieldValues,
  type UseFormProps,
  type UseFormReturn,
  useForm as useHookForm,
  useWatch,
} from 'react-hook-form';
import { useRestartHold } from '@/services/updates/useRestartHold';
import { isFieldRequired } from '@/shared-common/validation/validationResolverFactory';
import type { FormContract } from './FormContract';

/** A screen or a tab may hide a field for a while: what was typed stays, and so does what counts as unchanged. */
const OUTLIVES_ITS_FIELD = { keepValue: true, keepDefaultValue: true };

/**
 * The form of every screen. It outlives its drawn fields: `unregister(name, { keepValue: false })` forgets a value.
 * `watch` of the library never changes, so compiled fields would not redraw.
 */
export const useForm = <TValues extends FieldValues, TContext = unknown, TOutput = TValues>(
  options?: UseFormProps<TValues, TContext, TOutput>,
): UseFormReturn<TValues, TContext, TOutput> & Required<Pick<FormContract, 'requires'>> => {
  'use no memo'; // a new `watch` on every change is the point
  const form = useHookForm<TValues, TContext, TOutput>(options);
  useWatch({ control: form.control });
  // Fields that are gone, as of a closed dialog, don't count.
  useRestartHold(Object.keys(form.formState.dirtyFields).length > 0);
  const watch = (name: FieldPath<TValues>) => form.getValues(name);
  const unregister: typeof form.unregister = (name, options = OUTLIVES_ITS_FIELD) =>
    form.unregister(name, options);
  const requires = (name: string) => isFieldRequired(options?.resolver, name, form.getValues());
  return { ...form, unregister, watch: watch as typeof form.watch, requires };
};
