import {
  type FieldPath,
  type FieldValues,
  type UseFormProps,
  type UseFormReturn,
  useForm as useHookForm,
  useWatch,
} from 'react-hook-form';

/** The form of every screen. `watch` of the library never changes, so compiled fields would not redraw. */
export const useForm = <TValues extends FieldValues, TContext = unknown, TOutput = TValues>(
  options?: UseFormProps<TValues, TContext, TOutput>,
): UseFormReturn<TValues, TContext, TOutput> => {
  'use no memo'; // a new `watch` on every change is the point
  const form = useHookForm<TValues, TContext, TOutput>(options);
  useWatch({ control: form.control });
  const watch = (name: FieldPath<TValues>) => form.getValues(name);
  return { ...form, watch: watch as typeof form.watch };
};
