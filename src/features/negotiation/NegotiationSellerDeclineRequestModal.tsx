import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { IconDisc } from '@/features/payments/IconDisc';
import { NumberedText } from '@/features/payments/NumberedText';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { t } from '@/translations/i18n';
import { CurrencyButtonIcon } from './buttons/CurrencyButtonIcon';
import { ModalFrame } from './modals/ModalFrame';
import { useNegotiationDeclineRequest } from './modals/useNegotiationDeclineRequest';
import { useReservationWindow } from './modals/useReservationWindow';
import type { DeclineRequestRouteParams } from './negotiationParams';

const Benefits = ({ intro, lines }: { intro: string; lines: string[] }) => (
  <View className="gap-250 self-center">
    <TextPStandard>{t(intro)}</TextPStandard>
    {lines.map((line) => (
      <View key={line} className="flex-row gap-200">
        <BaseIcon name="Accept" style={{ color: colors['teal-700'], fontSize: 20 }} />
        <TextPStandard className="shrink">{t(line)}</TextPStandard>
      </View>
    ))}
  </View>
);

export const NegotiationSellerDeclineRequestModal = () => {
  const navigation = useNavigation();
  const { channelId, numberOfPets, showBenefitsForSeller } = useUnwrapParams<DeclineRequestRouteParams>();
  const { close, send } = useReservationWindow();
  const { translations, loading, disabledSubmit, handleClick } = useNegotiationDeclineRequest({
    channelId,
    numberOfPets,
    notification: useNotification(),
    onSuccess: close,
  });
  return (
    <ModalFrame
      footer={
        <View className="flex-row gap-200">
          <Button size="large" variant="ghost-primary" className="flex-1" onPress={() => navigation.goBack()}>
            {t('common:goBack')}
          </Button>
          <Button
            size="large"
            variant="danger"
            className="flex-[2]"
            icon={(props) => <CurrencyButtonIcon {...props} />}
            disabled={disabledSubmit}
            loading={loading}
            onPress={() => send(handleClick)}
          >
            {t(translations.button)}
          </Button>
        </View>
      }
    >
      <IconDisc icon="NotVerified" tone="warning" className="self-center" />
      <TextH2PalmBig role="heading" className="mt-350 mb-300 text-center">
        {t(translations.heading)}
      </TextH2PalmBig>
      {showBenefitsForSeller ? (
        <Benefits intro={translations.benefitsIntro} lines={translations.benefits} />
      ) : (
        <NumberedText isIntroduced text={t(translations.subheading)} />
      )}
    </ModalFrame>
  );
};
