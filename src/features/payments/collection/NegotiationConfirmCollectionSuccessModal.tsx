import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useNativeStackNavigatorOptions } from '@/navigation/useNativeStackNavigatorOptions';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { PetInsuranceData } from '../insurance/outcome/PetInsuranceData';
import { PetInsuranceError } from '../insurance/outcome/PetInsuranceError';
import type { ConfirmCollectionSuccessRouteParams } from '../paymentsRoutes';

const texts = 'negotiation:paymentConfirmed.actions.confirmCollection.modal.success';

/** As large as its place allows. */
const Illustration = () => {
  const [height, setHeight] = useState(0);
  return (
    <View
      className="max-h-[216px] min-h-[120px] w-full flex-1 items-center"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {height > 0 && <BaseIcon svg name="ConfirmCollectionImage" height={height} />}
    </View>
  );
};

export const NegotiationConfirmCollectionSuccessModal = () => {
  useNativeStackNavigatorOptions({ headerShown: false });
  const { top } = useSafeAreaInsets();
  const dismiss = useDismissModalScreen();
  const { error, warning, policyNumber, policyNumbers, ...cover } =
    useUnwrapParams<ConfirmCollectionSuccessRouteParams>();
  const shownNumber = policyNumber ?? policyNumbers?.[0];
  return (
    <View className="flex-1 bg-surface-primary" style={{ paddingTop: top }}>
      <ScrollView contentContainerClassName="grow items-center justify-center px-300 py-300">
        <Illustration />
        <TextH2PalmBig role="heading" className="mt-400 mb-250 text-center">
          {t(`${texts}.heading`)}
        </TextH2PalmBig>
        <TextPStandard className="px-200 text-center text-content-secondary">
          {t(`${texts}.subheading`, { siteName: marketplace.name }).trim()}
        </TextPStandard>
        {error && <PetInsuranceError errorText={warning} />}
        {shownNumber ? (
          <PetInsuranceData {...cover} policyNumber={shownNumber} policyNumbers={policyNumbers} />
        ) : null}
      </ScrollView>
      <ButtonBar isStacked isBare>
        <Button
          size="large"
          testID="negotiation-confirm-collection-success-modal-back-button"
          onPress={dismiss}
        >
          {t(`${texts}.buttonText`)}
        </Button>
      </ButtonBar>
    </View>
  );
};
