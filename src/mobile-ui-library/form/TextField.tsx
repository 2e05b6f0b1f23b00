import type { Ref } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import { BaseInput, type BaseInputProps } from '../base/BaseInput';
import { TextPCaption } from '../text/TextPCaption';
import type { FormContract } from './FormContract';
import { textFieldError } from './fieldErrorText';
import { useRegistration } from './useRegisterFormField';

type Props = FormContract &
  Omit<BaseInputProps, 'value' | 'onChangeText' | 'onBlur' | 'hasError' | 'errorMessage' | 'defaultValue'> & {
    ref?: Ref<TextInput>;
    /** Written when the field is shown, over whatever the form held. */
    defaultValue?: string;
    description?: string;
    validateOnChange?: boolean;
    validateOnBlur?: boolean;
    clearErrors?(name?: string | readonly string[]): void;
    onChange?: (text: string) => void;
    onBlur?: () => void;
    /** Shows an error by the red border alone. */
    hideErrorMessage?: boolean;
    wrapperStyle?: StyleProp<ViewStyle>;
  };

export const TextField = ({
  name,
  register,
  unregister,
  watch,
  setValue,
  error,
  defaultValue = '',
  description,
  validateOnChange = false,
  validateOnBlur = false,
  clearErrors,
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
    if (validateOnBlur) clearErrors?.(name);
    const value = props.keyboardType === 'numeric' ? text.replace(',', '.') : text;
    setValue(name, value, { shouldValidate: validateOnChange, shouldDirty: true });
  };
  const leave = (text: string) => {
    onBlur?.();
    if (validateOnBlur) setValue(name, text, { shouldValidate: true, shouldDirty: true });
  };

  return (
    <View className="grow" style={wrapperStyle}>
      <BaseInput
        {...props}
        value={String(watch(name) || '')}
        onChangeText={change}
        onBlur={leave}
        hasError={Boolean(error)}
        errorMessage={hideErrorMessage ? undefined : textFieldError(error)}
      />
      {description ? <TextPCaption className="px-300 py-50 text-grey-500">{description}</TextPCaption> : null}
    </View>
  );
};
