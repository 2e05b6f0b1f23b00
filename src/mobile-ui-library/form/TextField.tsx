import type { Ref } from 'react';
import { type KeyboardTypeOptions, type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import { BaseInput, type BaseInputProps } from '../base/BaseInput';
import type { FormContract } from './FormContract';
import { fieldErrorText } from './fieldErrorText';
import { useRegistration } from './useRegisterFormField';

type Props = FormContract &
  Omit<
    BaseInputProps,
    | 'value'
    | 'onChangeText'
    | 'onBlur'
    | 'hasError'
    | 'errorMessage'
    | 'defaultValue'
    | 'keyboardType'
    | 'isOfForm'
  > & {
    /** Numbers and prices have fields of their own: `NumberField`, `PriceField`. */
    keyboardType?: Exclude<KeyboardTypeOptions, 'numeric'>;
    ref?: Ref<TextInput>;
    /** Written when the field is shown, over whatever the form held. */
    defaultValue?: string;
    validateOnChange?: boolean;
    validateOnBlur?: boolean;
    onChange?: (text: string) => void;
    onBlur?: () => void;
    /** Shows an error by the red border alone. Screen readers are still told. */
    hideErrorMessage?: boolean;
    wrapperStyle?: StyleProp<ViewStyle>;
  };

export const TextField = ({
  name,
  register,
  unregister,
  watch,
  setValue,
  requires,
  error,
  defaultValue = '',
  validateOnChange = false,
  validateOnBlur = false,
  onChange,
  onBlur,
  hideErrorMessage = false,
  wrapperStyle,
  ...props
}: Props) => {
  useRegistration({
    name,
    register,
    unregister,
    firstValue: defaultValue,
    onRegister: () => {
      const held = watch(name);
      if (!held || defaultValue) setValue(name, defaultValue);
      else if (typeof held !== 'string') setValue(name, String(held));
    },
  });

  const change = (text: string) => {
    onChange?.(text);
    // What was found wrong is right as soon as it is corrected.
    setValue(name, text, { shouldValidate: validateOnChange || Boolean(error), shouldDirty: true });
  };
  const leave = (text: string) => {
    onBlur?.();
    if (validateOnBlur) setValue(name, text, { shouldValidate: true, shouldDirty: true });
  };

  const errorText = fieldErrorText(error);
  return (
    <View className="grow" style={wrapperStyle}>
      <BaseInput
        accessibilityHint={hideErrorMessage ? errorText : undefined}
        {...props}
        isOfForm
        value={String(watch(name) || '')}
        onChangeText={change}
        onBlur={leave}
        aria-required={requires?.(name)}
        hasError={Boolean(error)}
        errorMessage={hideErrorMessage ? undefined : errorText}
      />
    </View>
  );
};
