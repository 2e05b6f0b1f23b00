/*
 * Draws one selector of breeds for each category of a field, while the form holds a single list
 * for all of them. The hook splits that list by category for display and merges each change back.
 */
import { View } from 'react-native';
import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { useRegisterFormField } from '@/mobile-ui-library/form/useRegisterFormField';
import type { MyAccountProfileFormField } from '../MyAccountProfileFormField';
import { MyAccountProfileFormMultiSelectField } from './MyAccountProfileFormMultiSelectField';
import { useMyAccountProfileLicenseBreeds } from './useMyAccountProfileLicenseBreeds';

/**
 * The name comes from `field`, so it can't be passed twice with different values.
 */
type Props = Omit<FormContract, 'name'> & { field: MyAccountProfileFormField };

export const MyAccountProfileLicenseBreeds = ({ field, ...form }: Props) => {
  // Registered once here for the shared list; the selectors don't register anything.
  useRegisterFormField({ ...form, name: field.name });
  const { selectedOptions, disabled, onChange } = useMyAccountProfileLicenseBreeds({ field, ...form });
  return (
    <View>
      {field.controls?.map((control) => (
        <MyAccountProfileFormMultiSelectField
          key={control.name}
          {...control}
          disabled={disabled}
          selectedOptions={selectedOptions[control.name] ?? []}
          onChange={(change) => onChange(control.name, change)}
        />
      ))}
    </View>
  );
};
