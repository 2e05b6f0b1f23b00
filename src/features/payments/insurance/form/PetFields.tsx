import type { Ref } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { BaseDatePicker } from '@/mobile-ui-library/base/BaseDatePicker';
import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import { BasePicker } from '@/mobile-ui-library/base/BasePicker';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { useToday } from '@/platform/useNow';
import { capitalize } from '@/shared-frontend/search/capitalize';
import { t } from '@/translations/i18n';
import { getFieldErrorProps } from './getFieldErrorProps';
import type { PetValues } from './InsuranceDataFormValues';
import type { InsuranceErrors } from './insuranceFieldRules';

type Props = {
  /** Counted from 1; missing for an only pet. */
  number?: number;
  values: PetValues;
  errors?: InsuranceErrors['pets'][number];
  disabled: boolean;
  nameField?: Ref<TextInput>;
  onChange: (changes: Partial<PetValues>) => void;
};

const genders = [
  { value: 'Female', key: 'common:female' },
  { value: 'Male', key: 'common:male' },
];

export const PetFields = ({ number, values, errors = {}, disabled, nameField, onChange }: Props) => (
  <>
    <TextH3PalmMedium role="heading" className="mt-250">
      {[t('petInsurance:dataCollection.petDetailsHeader'), number].filter(Boolean).join(' ')}
    </TextH3PalmMedium>
    <BaseDatePicker
      isRequired
      title={t('petInsurance:placeholder.petDob')}
      value={values.dob}
      maximumDate={new Date(useToday())}
      disabled={disabled}
      onChange={(dob) => onChange({ dob })}
      {...getFieldErrorProps(errors.dob)}
    />
    <BaseInput
      isRequired
      ref={nameField}
      placeholder={t('petInsurance:placeholder.petName')}
      value={values.name}
      disabled={disabled}
      onChangeText={(name) => onChange({ name })}
      onSubmit={() => Keyboard.dismiss()}
      {...getFieldErrorProps(errors.name)}
    />
    <BasePicker
      isRequired
      placeholder={t('petInsurance:placeholder.petGender')}
      options={genders.map(({ value, key }) => ({ value, label: capitalize(t(key)) }))}
      selectedOption={values.gender}
      disabled={disabled}
      onChange={(gender) => onChange({ gender: String(gender) })}
      {...getFieldErrorProps(errors.gender)}
    />
  </>
);
