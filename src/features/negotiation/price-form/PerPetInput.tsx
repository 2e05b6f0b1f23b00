import { useState } from 'react';
import { View } from 'react-native';
import { BaseInput } from '@/mobile-ui-library/base/BaseInput';
import type { FieldError, FormContract } from '@/mobile-ui-library/form/FormContract';
import { fieldErrorText } from '@/mobile-ui-library/form/fieldErrorText';
import { useRegisterFormField } from '@/mobile-ui-library/form/useRegisterFormField';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { tidyPrice } from '@/shared-frontend/format/readPrice';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import type { NegotiationViewPet } from '../model/useNegotiation';

type Props = Pick<FormContract, 'register' | 'unregister' | 'watch' | 'setValue'> & {
  pet: NegotiationViewPet;
  index: number;
  name: 'price' | 'deposit';
  onPetChange: () => void;
  error?: FieldError;
};

/** A pet has both, and its name alone doesn't tell a screen reader which one this is. */
const labels = {
  price: 'listingTile:details.price',
  deposit: 'negotiation:acceptPayment.modal.billing.deposit',
};

/** Shows the text as it is typed; the form keeps the whole number in it. Going through it changes nothing. */
export const PerPetInput = ({ pet, index, name, onPetChange, error, ...form }: Props) => {
  const path = `pets[${index}].${name}`;
  useRegisterFormField({ name: path, register: form.register, unregister: form.unregister });
  const [text, setText] = useState(() => String(form.watch(path) ?? pet[name]));
  const [isTyped, setIsTyped] = useState(false);
  return (
    <View className="w-[128px]">
      <BaseInput
        disablePlaceholderRenderedAsLabel
        accessibilityLabel={`${pet.name}, ${t(labels[name])}`}
        testID={`negotiation-${name}-input-${pet.id}`}
        style={{ height: 40 }}
        keyboardType="numeric"
        prefix={
          <TextPStandard className="text-content-secondary">{marketplace.currency.symbol}</TextPStandard>
        }
        value={text}
        tidyText={(typed) => (isTyped ? tidyPrice(typed, true) : typed)}
        hasError={Boolean(error)}
        errorMessage={fieldErrorText(error)}
        onChangeText={(typed) => {
          // A field that is left reports its text once more.
          if (typed === text) return;
          setText(typed);
          setIsTyped(true);
          form.setValue(path, typed);
          onPetChange();
        }}
      />
    </View>
  );
};
