import { useRef } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import { BasePicker } from '@/mobile-ui-library/base/BasePicker';
import { t } from '@/translations/i18n';
import { getFieldErrorProps } from './getFieldErrorProps';
import type { OwnerValues } from './InsuranceDataFormValues';
import type { InsuranceErrors } from './insuranceFieldRules';

type TextField = Exclude<keyof OwnerValues, 'honorific'>;
type Props = {
  values: OwnerValues;
  errors: InsuranceErrors;
  disabled: boolean;
  onChange: (changes: Partial<OwnerValues>) => void;
  /** After the last field. */
  onLeave: () => void;
};

const fields: {
  name: TextField;
  key: string;
  input?: Pick<TextInputProps, 'autoCapitalize' | 'keyboardType'>;
}[] = [
  { name: 'forename', key: 'petInsurance:placeholder.ownerForeName', input: { autoCapitalize: 'words' } },
  { name: 'surname', key: 'petInsurance:placeholder.ownerSurname', input: { autoCapitalize: 'words' } },
  { name: 'address', key: 'petInsurance:placeholder.ownerAddress', input: { autoCapitalize: 'words' } },
  {
    name: 'postcode',
    key: 'petInsurance:placeholder.ownerPostcode',
    input: { autoCapitalize: 'characters' },
  },
  {
    name: 'phoneNumber',
    key: 'petInsurance:placeholder.ownerPhoneNumber',
    input: { keyboardType: 'phone-pad' },
  },
];

export const OwnerFields = ({ values, errors, disabled, onChange, onLeave }: Props) => {
  const inputs = useRef<(TextInput | null)[]>([]);
  const titles = t('petInsurance:ownerTitleOptions').split(',');
  return (
    <>
      <BasePicker
        isRequired
        placeholder={t('petInsurance:placeholder.ownerTitle')}
        options={titles.map((title) => ({ value: title, label: title }))}
        selectedOption={values.honorific}
        disabled={disabled}
        onChange={(honorific) => onChange({ honorific: String(honorific) })}
      />
      {fields.map(({ name, key, input }, index) => (
        <BaseInput
          key={name}
          isRequired
          {...input}
          ref={(field) => {
            inputs.current[index] = field;
          }}
          placeholder={t(key)}
          value={values[name]}
          disabled={disabled}
          returnKeyType="next"
          onChangeText={(text) => onChange({ [name]: text })}
          onSubmit={() => (index + 1 < fields.length ? inputs.current[index + 1]?.focus() : onLeave())}
          {...getFieldErrorProps(errors[name])}
        />
      ))}
    </>
  );
};
