import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '@/translations/i18n';
import { BasePicker } from '../base/BasePicker';
import type { PickerOption, PickerValue } from '../base/BasePickerItem';
import type { FormContract } from './FormContract';
import { fieldErrorText } from './fieldErrorText';
import { useRegistration } from './useRegisterFormField';

type Props = FormContract & {
  /** An option without a label shows the text of its key. */
  options?: readonly PickerOption[];
  placeholder?: string;
  defaultValue?: PickerValue;
  showValue?: boolean;
  isRequired?: boolean;
  disabled?: boolean;
  onChange?: () => void;
  customStyles?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
};

export const SelectField = ({
  name,
  register,
  unregister,
  watch,
  setValue,
  requires,
  error,
  options = [],
  placeholder = '',
  defaultValue = '',
  onChange,
  ...props
}: Props) => {
  useRegistration({
    name,
    register,
    unregister,
    onRegister: () => {
      if (!watch(name)) setValue(name, defaultValue);
    },
  });
  return (
    <BasePicker
      {...props}
      placeholder={placeholder}
      options={options.map((option) => ({
        ...option,
        label: option.label || (option.key && t(option.key, { ns: 'validation' })),
      }))}
      selectedOption={watch(name) as PickerValue | undefined} // only the options' values are written here
      aria-required={requires?.(name)}
      hasError={Boolean(error)}
      errorMessage={fieldErrorText(error)}
      onChange={(value) => {
        setValue(name, value, { shouldValidate: true, shouldDirty: true });
        onChange?.();
      }}
    />
  );
};
