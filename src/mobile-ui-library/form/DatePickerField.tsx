import { isValid } from 'date-fns/isValid';
import { fromUtcMidnight, toUtcMidnight } from '@/shared-frontend/format/utcMidnight';
import { BaseDatePicker } from '../base/BaseDatePicker';
import type { FormContract } from './FormContract';
import { fieldErrorText } from './fieldErrorText';
import { useRegistration } from './useRegisterFormField';

type Props = FormContract & {
  placeholder?: string;
  /** A moment on the phone, as the limits are. */
  defaultValue?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Asks for a moment. Without it the form holds a calendar day, as midnight UTC: the same day everywhere. */
  hasTime?: boolean;
  /** Stores milliseconds in place of a date. */
  shouldUseTimestamp?: boolean;
  disabled?: boolean;
};

export const DatePickerField = ({
  name,
  register,
  unregister,
  watch,
  setValue,
  requires,
  error,
  placeholder = '',
  defaultValue,
  hasTime = false,
  shouldUseTimestamp = false,
  ...props
}: Props) => {
  const toValue = (picked: Date) => {
    const date = hasTime ? picked : toUtcMidnight(picked);
    return shouldUseTimestamp ? date.getTime() : date;
  };
  useRegistration({
    name,
    register,
    unregister,
    firstValue: defaultValue?.getTime(),
    onRegister: () => {
      if (defaultValue && !watch(name)) setValue(name, toValue(defaultValue));
    },
  });

  const held = watch(name);
  const date = held instanceof Date ? held : new Date((held || Number.NaN) as string | number);
  const shown = hasTime ? date : fromUtcMidnight(date);
  return (
    <BaseDatePicker
      {...props}
      title={placeholder}
      mode={hasTime ? 'datetime' : 'date'}
      value={isValid(shown) ? shown : undefined}
      aria-required={requires?.(name)}
      hasError={Boolean(error)}
      errorMessage={fieldErrorText(error)}
      onChange={(chosen) => setValue(name, toValue(chosen), { shouldValidate: true, shouldDirty: true })}
    />
  );
};
