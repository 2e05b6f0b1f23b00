import { View } from 'react-native';
import { BasePicker } from '@/mobile-ui-library/base/BasePicker';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { PetPaymentPaymentType } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';

type Props = {
  paymentType?: PetPaymentPaymentType;
  /** Without it nothing can be chosen. */
  onSelectPaymentType?: (paymentType: PetPaymentPaymentType) => void;
};

const options: { value: PetPaymentPaymentType; key: string }[] = [
  { value: PetPaymentPaymentType.DepositFirst, key: 'petPayment:checkout.paymentOptionDeposit' },
  { value: PetPaymentPaymentType.FullPayment, key: 'petPayment:checkout.paymentOptionFull' },
];

export const PaymentOptionPicker = ({ paymentType, onSelectPaymentType }: Props) => (
  <View className="gap-200">
    <TextPCaption className="text-content-secondary">
      {t('petPayment:checkout.paymentOptionTitle')}
    </TextPCaption>
    <BasePicker
      options={options.map(({ value, key }) => ({ value, label: t(key) }))}
      selectedOption={paymentType}
      disabled={!onSelectPaymentType}
      accessibilityLabel={t('petPayment:checkout.paymentOptionTitle')}
      onChange={(chosen) => {
        const option = options.find(({ value }) => value === chosen);
        if (option) onSelectPaymentType?.(option.value);
      }}
    />
  </View>
);
