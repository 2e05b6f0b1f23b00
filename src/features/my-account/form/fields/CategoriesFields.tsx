/*
 * Edits one list in the form through two pickers. Each render reads the list back as first and
 * second choice, and each pick writes a whole new list, so the form is the only place that holds
 * the state.
 */
import { View } from 'react-native';
import { BasePicker } from '@/mobile-ui-library/base/BasePicker';
import type { PickerValue } from '@/mobile-ui-library/base/BasePickerItem';
import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { useRegisterFormField } from '@/mobile-ui-library/form/useRegisterFormField';

/**
 * Labels arrive translated.
 */
type Props = FormContract & { options: { value: string; label: string }[]; placeholder: string };

const NONE = { value: '', label: '' };

/** A first and a second choice. The value is a list of at most two. */
export const CategoriesFields = ({ options, placeholder, ...form }: Props) => {
  useRegisterFormField(form);
  const [first, second] = (form.watch(form.name) as string[] | undefined) ?? [];
  // Drops empty choices and merges equal ones. With ["a", "b"] stored, picking "b" as the first
  // gives ["b"], which leaves the second picker empty.
  const write = (...choices: (PickerValue | undefined)[]) =>
    form.setValue(form.name, [...new Set(choices.filter(Boolean))]);
  return (
    <View className="gap-250">
      <BasePicker
        options={options}
        placeholder={placeholder}
        selectedOption={first}
        onChange={(value) => write(value, second)}
      />
      <BasePicker
        options={[NONE, ...options.filter(({ value }) => value !== first)]}
        placeholder={placeholder}
        selectedOption={second}
        onChange={(value) => write(first, value)}
      />
    </View>
  );
};
