/*
 * Draws the last step, shown once the payment has gone through. The hook chooses the two
 * translation keys and supplies one handler for leaving; the view only lays them out, and the hook
 * also reports that the screen was seen.
 */
import { ScrollView, View } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextLineBreak } from '@/mobile-ui-library/text/TextLineBreak';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { withLogic } from '@/navigation/withLogic';
import { t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { usePayByPinHeader } from '../usePayByPinHeader';
import { usePayByPinCheckoutSuccessScreenLogic } from './usePayByPinCheckoutSuccessScreenLogic';

/**
 * The keys arrive untranslated because RichText needs the tags inside the translations: br becomes
 * a line break and b a semi-bold text. A translation that uses another tag needs an entry in
 * components as well.
 */
const CheckoutSuccess = ({
  pageTitleKey,
  detailsKey,
  handleGoBack,
}: ReturnType<typeof usePayByPinCheckoutSuccessScreenLogic>) => {
  // The cross gets the button's handler in place of the default dismiss, so both ways out close
  // the modal and also open the buyer's pets on the web.
  usePayByPinHeader('payByPin:checkout.headerTitle', { onClose: handleGoBack, isBare: true });
  return (
    <View className="flex-1 bg-surface-primary">
      <ScrollView contentContainerClassName="grow items-center justify-center gap-400 px-300 py-300">
        <TextH2PalmBig role="heading" className="text-center">
          <RichText i18nKey={pageTitleKey} components={{ br: TextLineBreak }} />
        </TextH2PalmBig>
        <BaseIcon svg name="PickUpDateImage" width={253} height={216} />
        <TextPStandard className="text-center">
          <RichText i18nKey={detailsKey} components={{ br: TextLineBreak, b: TextH6SemiBold }} />
        </TextPStandard>
      </ScrollView>
      <ButtonBar isBare>
        <Button size="large" className="flex-1" onPress={handleGoBack}>
          {t('payByPin:successPage.backBtn')}
        </Button>
      </ButtonBar>
    </View>
  );
};

/** The pet is paid for; all that follows happens on the web site. */
export const PayByPinCheckoutSuccessScreen = withLogic(
  usePayByPinCheckoutSuccessScreenLogic,
  CheckoutSuccess,
);
