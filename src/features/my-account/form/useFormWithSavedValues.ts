import { equal } from '@wry/equality';
import { useEffect, useRef, useState } from 'react';
import type { DefaultValues, FieldValues, Path, PathValue, UseFormProps } from 'react-hook-form';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { findChanges } from './findChanges';
import { pickFields } from './pickFields';

type Options<TValues extends FieldValues> = Pick<UseFormProps<TValues>, 'resolver'> & {
  defaultValues: TValues;
  /** The stored values, or some of them. What changes there is taken over by the fields that nobody has touched. */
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
  const saved = useRef<Partial<TValues>>(defaultValues);
  const followed = useRef(stored);
  const form = useForm<TValues>({
    resolver,
    mode: 'onBlur',
    defaultValues: defaultValues as DefaultValues<TValues>, // all of them are given
  });
  const { getValues, setValue, reset } = form;

  const write = (values: Partial<TValues>) => {
    for (const [name, value] of Object.entries(values))
      if (!equal(value, getValues(name as Path<TValues>)))
        setValue(name as Path<TValues>, value as PathValue<TValues, Path<TValues>>, { shouldDirty: true });
  };
  const setKnown = (values: Partial<TValues>) => {
    // It also ends the checks that are running.
    if (equal(values, saved.current)) return;
    saved.current = values;
    reset(values as TValues, { keepValues: true, keepErrors: true }); // a missing one counts as changed
  };
  /** These values count as unchanged from now on. What stands in the fields stays. */
  const setSaved = (values: Partial<TValues>) => setKnown({ ...saved.current, ...values });
  /** Takes over what the server has, all but what was changed here. */
  const follow = (news: Partial<TValues>) => {
    write({ ...news, ...findChanges({ before: saved.current, now: getValues(), stored: news }) });
    setSaved(news);
  };

  useEffect(() => {
    if (isSaving) return;
    const news = pickFields<TValues>(stored, (name, value) => !equal(value, followed.current[name]));
    followed.current = stored;
    if (Object.keys(news).length) follow(news);
  });

  return {
    form,
    isChanged: () => !equal(getValues(), saved.current),
    getSaved: () => saved.current,
    setSaved,
    follow,
    /** Begins anew with these, whatever stands in their fields. */
    resetTo: (values: Partial<TValues>) => {
      write(values);
      setSaved(values);
    },
    /** For what is sent: until an answer has come, nobody knows what is stored. */
    forget: (sent: Partial<TValues>) => setKnown(pickFields(saved.current, (name) => !(name in sent))),
  };
};
