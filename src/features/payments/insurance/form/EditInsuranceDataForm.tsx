import { useRef, useState } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { t } from '@/translations/i18n';
import type { InsuranceDataFormValues, PetValues } from './InsuranceDataFormValues';
import { OwnerFields } from './OwnerFields';
import { PetFields } from './PetFields';
import { useInsuranceDataFormValidation } from './useInsuranceDataFormValidation';

type Props = {
  onSubmit?: (values: InsuranceDataFormValues) => void;
  isLoading: boolean;
  initialPetDateOfBirth?: Date;
  numberOfPets: number;
};

const emptyOwner = { honorific: '', forename: '', surname: '', address: '', postcode: '', phoneNumber: '' };

export const EditInsuranceDataForm = ({
  onSubmit,
  isLoading,
  initialPetDateOfBirth,
  numberOfPets,
}: Props) => {
  const [values, setValues] = useState<InsuranceDataFormValues>(() => ({
    ...emptyOwner,
    pets: Array.from({ length: numberOfPets }, () => ({ name: '', gender: '', dob: initialPetDateOfBirth })),
  }));
  const { isActionDisabled, errors } = useInsuranceDataFormValidation(values);
  const firstPetName = useRef<TextInput>(null);

  // A field that is left reports its text once more, after what has come since.
  const change = (changes: Partial<InsuranceDataFormValues>) =>
    setValues((held) => ({ ...held, ...changes }));
  const changePet = (index: number, changes: Partial<PetValues>) =>
    setValues((held) => ({
      ...held,
      pets: held.pets.map((pet, place) => (place === index ? { ...pet, ...changes } : pet)),
    }));

  return (
    <View className="gap-250">
      <View>
        <TextPCaption className="text-content-secondary">
          {t('petInsurance:dataCollection.fieldsRequired')}
        </TextPCaption>
        <TextH3PalmMedium role="heading">
          {t('petInsurance:dataCollection.ownerDetailsHeader')}
        </TextH3PalmMedium>
      </View>
      <OwnerFields
        values={values}
        errors={errors}
        disabled={isLoading}
        onChange={change}
        onLeave={() => firstPetName.current?.focus()}
      />
      {values.pets.map((pet, index) => (
        <PetFields
          key={index}
          number={numberOfPets > 1 ? index + 1 : undefined}
          values={pet}
          errors={errors.pets[index]}
          disabled={isLoading}
          nameField={index === 0 ? firstPetName : undefined}
          onChange={(changes) => changePet(index, changes)}
        />
      ))}
      <Button
        size="large"
        className="mt-250"
        disabled={isActionDisabled}
        loading={isLoading}
        onPress={() => {
          Keyboard.dismiss();
          onSubmit?.(values);
        }}
      >
        {t('petInsurance:submitData')}
      </Button>
    </View>
  );
};
