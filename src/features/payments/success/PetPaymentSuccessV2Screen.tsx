import { ScrollView, View } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useNavigationOptions } from '@/navigation/useNavigationOptions';
import { withLogic } from '@/navigation/withLogic';
import { getRawText, t } from '@/translations/i18n';
import { RichText } from '@/translations/RichText';
import { usePetPaymentSuccessV2ScreenLogic } from './usePetPaymentSuccessV2ScreenLogic';

type Props = ReturnType<typeof usePetPaymentSuccessV2ScreenLogic>;

const SuccessView = ({ screenTitleKey, detailsTextKey, action }: Props) => {
  useNavigationOptions({ backButton: 'back-to-chat' });
  return (
    <View className="flex-1 bg-surface-primary">
      <ScrollView contentContainerClassName="grow items-center justify-center px-400 pb-300">
        <BaseIcon svg name="PickUpDateImage" width={216} height={216} />
        <TextH2PalmBig role="heading" className="my-400 text-center">
          {t(screenTitleKey).trim()}
        </TextH2PalmBig>
        <TextPStandard className="text-center text-content-secondary">
          <RichText
            text={getRawText(detailsTextKey).replaceAll('\\n', '\n')}
            components={{ b: TextH6SemiBold }}
          />
        </TextPStandard>
      </ScrollView>
      <ButtonBar isStacked isBare>
        <Button size="large" testID="chat-negotiation-go-back-to-chat-button" onPress={action}>
          {t('petPayment:successPage.backBtn')}
        </Button>
      </ButtonBar>
    </View>
  );
};

export const PetPaymentSuccessV2Screen = withLogic(usePetPaymentSuccessV2ScreenLogic, SuccessView);
