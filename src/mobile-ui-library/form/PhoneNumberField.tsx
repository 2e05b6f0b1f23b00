import { useState } from 'react';
import { View } from 'react-native';
import { readPhoneNumber } from '@/shared-common/validation/readPhoneNumber';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { getCountryCodeOptions } from './countryCodeOptions';
import type { FieldError, FormContract } from './FormContract';
import { SelectField } from './SelectField';
import { TextField } from './TextField';
import { useRegistration } from './useRegisterFormField';

const MAX_EXTENSION_DIGITS = 6;

type Props = Omit<FormContract, 'name' | 'error'> & {
  /** The errors of the whole form. */
  errors?: object;
  countryCodeName?: string;
  numberName?: string;
  extensionName?: string;
  countryCodePlaceholder?: string;
  numberPlaceholder?: string;
  extensionPlaceholder?: string;
  showExtensionInput?: boolean;
  disabled?: boolean;
};

const errorOf = (errors: object | undefined, name: string): FieldError | undefined => {
  const [group = '', field = ''] = name.split('.');
  return (errors as Record<string, Record<string, FieldError> | undefined> | undefined)?.[group]?.[field];
};

export const PhoneNumberField = ({
  errors,
  countryCodeName = 'phoneNumber.countryCode',
  numberName = 'phoneNumber.number',
  extensionName = 'phoneNumber.extension',
  countryCodePlaceholder = 'phoneNumber:countryCodePlaceholder',
  numberPlaceholder = 'phoneNumber:numberPlaceholder',
  extensionPlaceholder = 'phoneNumber:extensionPlaceholder',
  showExtensionInput = false,
  ...form
}: Props) => {
  const codes = marketplace.phoneNumberCountryCodes;
  const country = { ...form, name: countryCodeName, defaultValue: codes[0]?.code };
  const error = errorOf(errors, numberName);
  // The form holds what follows the country's code, the field shows what was typed.
  const [typed, setTyped] = useState('');
  const read = (text: string) => readPhoneNumber(text, String(form.watch(countryCodeName) ?? ''));
  const isTyped = read(typed) === form.watch(numberName);
  return (
    <View className="w-full flex-row flex-wrap items-start gap-200">
      {codes.length > 1 ? (
        <View className="w-[104px]">
          <SelectField
            {...country}
            showValue
            options={getCountryCodeOptions()}
            placeholder={t(countryCodePlaceholder)}
            onChange={() => {
              if (!typed || !isTyped) return;
              form.setValue(numberName, read(typed), { shouldValidate: Boolean(error), shouldDirty: true });
            }}
          />
        </View>
      ) : (
        <OnlyCountryCode {...country} />
      )}
      <TextField
        {...form}
        name={numberName}
        watch={(name) => (isTyped ? typed : form.watch(name))}
        setValue={(name, text, options) => {
          setTyped(String(text));
          form.setValue(name, read(String(text)), options);
        }}
        keyboardType="phone-pad"
        textContentType="telephoneNumber"
        autoComplete="tel"
        placeholder={t(numberPlaceholder)}
        error={error}
        // Where there is no room for all three, the extension stands on a line of its own.
        wrapperStyle={{ flexGrow: 1, flexBasis: 120 }}
      />
      {showExtensionInput && (
        <View className="shrink grow basis-[64px]">
          <TextField
            {...form}
            name={extensionName}
            keyboardType="number-pad"
            maxLength={MAX_EXTENSION_DIGITS}
            placeholder={t(extensionPlaceholder)}
            error={errorOf(errors, extensionName)}
            // Beside the number only its box grows: here it would grow downwards on a phone.
            wrapperStyle={{ flexGrow: 0 }}
          />
        </View>
      )}
    </View>
  );
};

/** Where there is nothing to choose the form still holds the code. */
const OnlyCountryCode = ({
  name,
  register,
  unregister,
  watch,
  setValue,
  defaultValue,
}: FormContract & { defaultValue?: string }) => {
  useRegistration({
    name,
    register,
    unregister,
    onRegister: () => {
      if (!watch(name)) setValue(name, defaultValue);
    },
  });
  return null;
};
