import { View } from 'react-native';
import { PriceField } from '@/mobile-ui-library/form/PriceField';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { NegotiationAcceptRequestMultiPetField } from './NegotiationAcceptRequestMultiPetField';
import type { useChatNegotiationAcceptPaymentModalScreenLogic } from './useChatNegotiationAcceptPaymentModalScreenLogic';

type Props = ReturnType<typeof useChatNegotiationAcceptPaymentModalScreenLogic>;

const Caption = ({ children, testID }: { children: string; testID?: string }) => (
  <TextPCaption className="text-content-secondary" testID={testID}>
    {children}
  </TextPCaption>
);

const inputs = {
  price: {
    field: 'amount',
    label: 'priceLabel',
    total: 'formattedPriceTotal',
    testID: 'chat-negotiation-total-price-input',
  },
  deposit: {
    field: 'depositAmount',
    label: 'depositLabel',
    total: 'formattedDepositTotal',
    testID: 'chat-negotiation-deposit-input',
  },
} as const;

/** One amount, or one for each of several pets. */
const AmountInput = ({ name, ...props }: Props & { name: keyof typeof inputs }) => {
  const { form, pets, translations, isMultiPetNegotiation } = props;
  const { field, label, total, testID } = inputs[name];
  const { error, petErrors, onPetChange } = props.fields[field];
  if (isMultiPetNegotiation) {
    return (
      <NegotiationAcceptRequestMultiPetField
        {...form}
        name={name}
        pets={pets}
        labelKey={translations[label]}
        formattedTotal={props[total]}
        onPetChange={onPetChange}
        petErrors={petErrors}
        totalError={error}
      />
    );
  }
  const labelText = t(translations[label], { count: pets.length });
  return (
    <>
      <TextH6SemiBold>{labelText}</TextH6SemiBold>
      <PriceField
        isWhole
        {...form}
        name={field}
        error={error}
        disablePlaceholderRenderedAsLabel
        accessibilityLabel={labelText}
        prefix={marketplace.currency.symbol}
        testID={testID}
      />
    </>
  );
};

export const PriceSection = (props: Props) => {
  const { translations, petName, isMultiPetNegotiation } = props;
  return (
    <View className="gap-200">
      <AmountInput {...props} name="price" />
      {isMultiPetNegotiation ? (
        <Caption testID="chat-negotiation-accept-price-description">
          {t(translations.priceDescription)}
        </Caption>
      ) : (
        <Caption testID="chat-negotiation-accept-payment-subheading">
          {t(translations.subheading, { petName })}
        </Caption>
      )}
    </View>
  );
};

const DepositHint = ({ translations, formattedDepositMax }: Props) =>
  formattedDepositMax ? (
    <View className="flex-row items-center gap-100">
      <BaseIcon name="Tooltip" style={{ fontSize: 16, color: colors['color-content-secondary'] }} />
      <Caption>{t(translations.depositHint, { max: formattedDepositMax })}</Caption>
    </View>
  ) : null;

export const DepositSection = (props: Props) => (
  <View className="gap-200">
    <AmountInput {...props} name="deposit" />
    {!props.isMultiPetNegotiation && <DepositHint {...props} />}
    <Caption>{t(props.translations.depositCaption)}</Caption>
  </View>
);
