import { useState } from 'react';
import { View } from 'react-native';
import { AlertText } from '@/mobile-ui-library/AlertText';
import { ControlBorder } from '@/mobile-ui-library/base/ControlBorder';
import { useControlDescription } from '@/mobile-ui-library/base/useControlDescription';
import type { FieldError, FormContract } from '@/mobile-ui-library/form/FormContract';
import { fieldErrorText } from '@/mobile-ui-library/form/fieldErrorText';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { t } from '@/translations/i18n';
import type { NegotiationViewPet } from '../model/useNegotiation';
import { PerPetInput } from './PerPetInput';

type Props = Pick<FormContract, 'register' | 'unregister' | 'watch' | 'setValue'> & {
  pets: NegotiationViewPet[];
  labelKey: string;
  formattedTotal: string;
  name: 'price' | 'deposit';
  onPetChange: () => void;
  petErrors: Record<string, FieldError | undefined>;
  totalError?: FieldError;
};

/** The total, which opens to show what each pet adds to it. */
export const NegotiationAcceptRequestMultiPetField = ({
  pets,
  labelKey,
  formattedTotal,
  name,
  petErrors,
  totalError,
  ...inputs
}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const testID = `negotiation-${name}-toggle`;
  const label = t(labelKey, { count: pets.length });
  // What is wrong with a pet must be told while the panel is closed, too.
  const petError = Object.values(petErrors).find(Boolean);
  const errorText = fieldErrorText(totalError ?? (isOpen ? undefined : petError));
  const { notesId, described } = useControlDescription({
    hasError: Boolean(totalError ?? petError),
    errorMessage: errorText,
  });
  return (
    <View className="gap-200">
      <TextH6SemiBold testID={`${testID}-label`}>{label}</TextH6SemiBold>
      <View className="rounded-[8px]">
        <TouchableOpacity
          {...described}
          role="button"
          aria-label={`${label}, ${formattedTotal}`}
          aria-expanded={isOpen}
          testID={testID}
          className="h-[48px] flex-row items-center justify-between px-300"
          onPress={() => setIsOpen(!isOpen)}
        >
          <TextH5SemiBold>{formattedTotal}</TextH5SemiBold>
          <BaseIcon
            name={isOpen ? 'ChevronUp' : 'ChevronDown'}
            style={{ fontSize: 16, color: colors['color-content-secondary'] }}
          />
        </TouchableOpacity>
        <View className="gap-200 px-300 pb-250" style={!isOpen && { display: 'none' }}>
          {pets.map((pet, index) => (
            <View key={pet.id} className="flex-row items-start justify-between gap-250">
              <TextPStandard
                numberOfLines={1}
                className="shrink leading-[40px]"
                testID={`${name}-label-${pet.id}`}
              >
                {pet.name}
              </TextPStandard>
              <PerPetInput {...inputs} pet={pet} index={index} name={name} error={petErrors[pet.id]} />
            </View>
          ))}
          <TextH6SemiBold className="text-right" testID={`${testID}-total`}>
            {t('negotiation:acceptPayment.modal.billing.perPetTotal', { price: formattedTotal })}
          </TextH6SemiBold>
        </View>
        <ControlBorder hasError={Boolean(totalError ?? petError)} />
      </View>
      {errorText && (
        <AlertText
          id={notesId}
          variant="p-caption"
          className="px-300 text-red-500"
          testID={`${testID}-error`}
          text={errorText}
        />
      )}
    </View>
  );
};
