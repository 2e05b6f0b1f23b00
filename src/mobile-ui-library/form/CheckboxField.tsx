/*
 * Binds a checkbox to one boolean of a form. The box is drawn from what `watch` returns and a tap
 * is written back with `setValue`, so no state is kept here. `invertValue` flips the value in both
 * directions.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Checkbox } from '../Checkbox';
import { Label } from '../Label';
import type { FormContract } from './FormContract';
import { useRegistration } from './useRegisterFormField';

type Props = FormContract & {
  label?: ReactNode;
  /** Shows checked while the value is false. */
  invertValue?: boolean;
  shouldValidate?: boolean;
  disabled?: boolean;
  onChange?: (checked: boolean) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const CheckboxField = ({
  name,
  register,
  unregister,
  watch,
  setValue,
  error,
  label,
  invertValue = false,
  shouldValidate,
  disabled,
  onChange,
  style,
  testID,
}: Props) => {
  useRegistration({
    name,
    register,
    unregister,
    onRegister: () => {
      const held = watch(name);
      // A value that is not a boolean is replaced: the text "true" becomes true, while undefined
      // or other text becomes false.
      if (typeof held !== 'boolean') setValue(name, held === 'true');
    },
  });
  return (
    <View className="pb-600" style={style}>
      <Checkbox
        checked={(watch(name) === true) !== invertValue}
        hasError={Boolean(error)}
        disabled={disabled}
        testID={testID}
        renderLabel={
          label
            ? ({ nativeID }) => (
                <Label variant="inline" nativeID={nativeID} disabled={disabled}>
                  {label}
                </Label>
              )
            : undefined
        }
        onCheckedChange={(checked) => {
          // Gets what the box shows, not what the form stores: with `invertValue`, ticking it
          // passes true here, and the next line stores true !== true, which is false.
          onChange?.(checked);
          setValue(name, checked !== invertValue, { shouldValidate, shouldDirty: true });
        }}
      />
    </View>
  );
};
