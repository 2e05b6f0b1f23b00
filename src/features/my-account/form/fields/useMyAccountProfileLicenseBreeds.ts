/*
 * Splits one stored list of breeds into a selection for each category and merges changes back. A
 * breed belongs to a category when its key begins with the category's name, so no name may be the
 * beginning of another. The list is read from the form and never copied into state.
 */
import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { makeAttributeOptionKey } from '@/shared-common/keys/makeAttributeKey';
import { t } from '@/translations/i18n';
import type { Option } from '../../myAccountParams';
import type { MyAccountProfileFormField } from '../MyAccountProfileFormField';

type Options = Pick<FormContract, 'watch' | 'setValue'> & { field: MyAccountProfileFormField };

/**
 * Keeps the first of equal items and their order.
 */
export const uniqueArray = <TItem>(list: readonly TItem[]): TItem[] => [...new Set(list)];

/** One stored list of breeds, shown by category. */
export const useMyAccountProfileLicenseBreeds = ({ field, watch, setValue }: Options) => {
  const readBreeds = () => (watch(field.name) as string[] | undefined) ?? [];
  const selectedOptions: Record<string, Option[]> = {};
  for (const { name } of field.controls ?? []) {
    selectedOptions[name] = readBreeds()
      .filter((key) => key.startsWith(name))
      .map((value) => ({ value, label: t(makeAttributeOptionKey(value)) }));
  }
  return {
    selectedOptions,
    disabled: field.disabledCondition?.() ?? false,
    /** Changes what the form holds now: a picker may have been open while the list arrived. */
    onChange: (category: string, change: (breeds: string[]) => string[]) => {
      const isOfCategory = (key: string) => key.startsWith(category);
      // Read again at the call, not taken from the render.
      const breeds = readBreeds();
      const others = breeds.filter((key) => !isOfCategory(key));
      // With "dog1" and "cat1" stored, adding "dog2" to "dog" gives "cat1", "dog1", "dog2": the
      // changed category moves to the end.
      setValue(field.name, uniqueArray([...others, ...change(breeds.filter(isOfCategory))]), {
        shouldValidate: true,
        shouldDirty: true,
      });
    },
  };
};
