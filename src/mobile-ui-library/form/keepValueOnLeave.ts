import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';

/** An `unregister` for fields whose value outlives them: `unregister={keepValueOnLeave(form)}`. */
export const keepValueOnLeave =
  <TValues extends FieldValues>({ unregister }: Pick<UseFormReturn<TValues>, 'unregister'>) =>
  (name?: string | readonly string[]) =>
    unregister(name as FieldPath<TValues>, { keepValue: true }); // fields hand back the name they were given
