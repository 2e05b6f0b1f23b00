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

export const PriceSection = (props: Props) => {
  const { fields, form, pets, translations, petName } = props;
  if (props.isMultiPetNegotiation) {
    return (
      <View className="gap-200">
        <NegotiationAcceptRequestMultiPetField
          {...form}
          name="price"
          pets={pets}
          labelKey={translations.priceLabel}
          formattedTotal={props.formattedPriceTotal}
          onPetChange={fields.amount.onPetChange}
          petErrors={fields.amount.petErrors}
          totalError={fields.amount.error}
        />
        <Caption testID="chat-negotiation-accept-price-description">
          {t(translations.priceDescription)}
        </Caption>
      </View>
    );
  }
  const label = t(translations.priceLabel, { count: pets.length });
  return (
    <View className="gap-200">
      <TextH6SemiBold>{label}</TextH6SemiBold>
      <PriceField
        isWhole
        {...form}
        name="amount"
        error={fields.amount.error}
        disablePlaceholderRenderedAsLabel
        accessibilityLabel={label}
        prefix={marketplace.currency.symbol}
        testID="chat-negotiation-total-price-input"
      />
      <Caption testID="chat-negotiation-accept-payment-subheading">
        {t(translations.subheading, { petName })}
      </Caption>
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

export const DepositSection = (props: Props) => {
  const { fields, form, pets, translations } = props;
  const label = t(translations.depositLabel, { count: pets.length });
  return (
    <View className="gap-200">
      {props.isMultiPetNegotiation ? (
        <NegotiationAcceptRequestMultiPetField
          {...form}
          name="deposit"
          pets={pets}
          labelKey={translations.depositLabel}
          formattedTotal={props.formattedDepositTotal}
          onPetChange={fields.depositAmount.onPetChange}
          petErrors={fields.depositAmount.petErrors}
          totalError={fields.depositAmount.error}
        />
      ) : (
        <>
          <TextH6SemiBold>{label}</TextH6SemiBold>
          <PriceField
            isWhole
            {...form}
            name="depositAmount"
            error={fields.depositAmount.error}
            disablePlaceholderRenderedAsLabel
            accessibilityLabel={label}
            prefix={marketplace.currency.symbol}
            testID="chat-negotiation-deposit-input"
          />
          <DepositHint {...props} />
        </>
      )}
      <Caption>{t(translations.depositCaption)}</Caption>
    </View>
  );
};
