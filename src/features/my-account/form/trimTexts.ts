import type { FieldValues, Path, PathValue, UseFormReturn } from 'react-hook-form';

/**
 * For the beginning of a save. A field trims its text only when it is left: if that happened while the save runs, the
 * form would count as changed after it.
 */
export const trimTexts = <TValues extends FieldValues>({
  getValues,
  setValue,
}: Pick<UseFormReturn<TValues>, 'getValues' | 'setValue'>) => {
  for (const [name, value] of Object.entries(getValues())) {
    const trimmed = typeof value === 'string' ? value.trim() : value;
    if (trimmed !== value)
      setValue(name as Path<TValues>, trimmed as PathValue<TValues, Path<TValues>>, { shouldDirty: true });
  }
};
