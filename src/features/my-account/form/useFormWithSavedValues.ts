import { equal } from '@wry/equality';
import { useEffect, useRef, useState } from 'react';
import type { DefaultValues, FieldValues, UseFormProps } from 'react-hook-form';
import { useForm } from '@/mobile-ui-library/form/useForm';

type Options<TValues extends FieldValues> = Pick<UseFormProps<TValues>, 'resolver'> & {
  defaultValues: TValues;
  /** The stored values, or some of them. The form takes over what changes, unless the user has changed it too. */
  stored: Partial<TValues>;
  /** While a save runs. */
  isSaving: boolean;
};

/** A form over something that is stored, and that may change there. */
export const useFormWithSavedValues = <TValues extends FieldValues>({
  resolver,
  stored,
  isSaving,
  ...options
}: Options<TValues>) => {
  const [defaultValues] = useState(options.defaultValues);
  const saved = useRef(defaultValues);
  const followed = useRef(stored);
  const form = useForm<TValues>({
    resolver,
    mode: 'onBlur',
    defaultValues: defaultValues as DefaultValues<TValues>, // all of them are given
  });
  const { getValues, reset } = form;

  // The form's own mark goes out for a moment whenever its clean state is replaced.
  const isChanged = () => !equal(getValues(), saved.current);

  useEffect(() => {
    if (isSaving || equal(stored, followed.current)) return;
    followed.current = stored;
    if (isChanged()) return;
    saved.current = { ...saved.current, ...stored };
    reset(saved.current);
  });

  return {
    form,
    isChanged,
    /** These values count as unchanged from now on. What stands in the fields stays. */
    setSaved: (values: Partial<TValues>) => {
      saved.current = { ...saved.current, ...values };
      reset(saved.current, { keepValues: true, keepErrors: true });
    },
    getSaved: () => saved.current,
    /** Begins anew, whatever stands in the fields. */
    resetTo: (values: TValues) => {
      saved.current = values;
      reset(values);
    },
  };
};
