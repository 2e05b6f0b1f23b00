import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { colors } from '@/mobile-ui-library/theme/theme';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { translateIfExists } from '@/translations/translateIfExists';
import { CurrencyButtonIcon } from './buttons/CurrencyButtonIcon';
import { NegotiationAcceptRequestBillingDetail } from './price-form/NegotiationAcceptRequestBillingDetail';
import { DepositSection, PriceSection } from './price-form/PriceSections';
import { useChatNegotiationAcceptPaymentModalScreenLogic } from './price-form/useChatNegotiationAcceptPaymentModalScreenLogic';

type Props = ReturnType<typeof useChatNegotiationAcceptPaymentModalScreenLogic>;

const Heading = ({ translations, member, petName, pets, breedKey }: Props) => (
  <View className="gap-100">
    <BaseIcon name="Accept" style={{ fontSize: 32, marginLeft: -3, color: colors['teal-700'] }} />
    <TextH3PalmMedium role="heading" testID="chat-negotiation-accept-payment-heading">
      {t(translations.heading, {
        buyerName: member,
        petName,
        count: pets.length,
        breed: translateIfExists(t, breedKey),
      })}
    </TextH3PalmMedium>
  </View>
);

const PriceFooter = ({ goBack, handleSubmit, disabledSubmit, loading, translations }: Props) => (
  <ButtonBar>
    <Button
      size="large"
      variant="ghost-primary"
      className="flex-1 px-100"
      testID="chat-negotiation-back-button"
      onPress={goBack}
    >
      {t('common:cancel')}
    </Button>
    <Button
      size="large"
      variant="payments"
      className="flex-[3] px-200"
      testID="chat-negotiation-confirm-price-button"
      icon={(props) => <CurrencyButtonIcon {...props} />}
      disabled={disabledSubmit}
      loading={loading}
      onPress={() => handleSubmit()}
    >
      {t(translations.button)}
    </Button>
  </ButtonBar>
);

const AcceptPaymentView = (props: Props) => {
  const { top } = useSafeAreaInsets();
  const { translations, isDepositEnabled, formattedRemainingBalance } = props;
  return (
    <View className="flex-1 bg-surface-primary" style={{ paddingTop: top }}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerClassName="gap-300 p-300">
        <Heading {...props} />
        <PriceSection {...props} />
        {isDepositEnabled && <DepositSection {...props} />}
        <View className="border-t border-border-secondary pt-300">
          <NegotiationAcceptRequestBillingDetail
            name={translations.balanceLabel}
            value={formattedRemainingBalance}
          />
          <TextPCaption className="text-content-secondary">{t(translations.balanceCaption)}</TextPCaption>
        </View>
      </ScrollView>
      <PriceFooter {...props} />
    </View>
  );
};

/** Where a seller sets the price and deposit of a reservation, for this buyer alone. */
export const ChatNegotiationAcceptPaymentModalScreen = withLogic(
  useChatNegotiationAcceptPaymentModalScreenLogic,
  AcceptPaymentView,
);
