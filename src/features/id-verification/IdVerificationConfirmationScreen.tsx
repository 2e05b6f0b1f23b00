import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { ButtonBar } from '@/mobile-ui-library/ButtonBar';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextH2PalmBig } from '@/mobile-ui-library/text/TextH2PalmBig';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { colors } from '@/mobile-ui-library/theme/theme';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import { t } from '@/translations/i18n';
import { sendIdvCompleteAmplitudeEvent } from './identityEvents';

const text = (key: string) => t(`idVerification:confirmation.${key}`);

/** The photos are handed in; the answer comes later. */
export const IdVerificationConfirmationScreen = () => {
  const navigation = useNavigation();
  useEffect(() => {
    sendIdvCompleteAmplitudeEvent();
  }, []);

  return (
    <BaseScreen>
      <ScrollView className="flex-1 bg-surface-primary" contentContainerClassName="gap-400 px-300 py-400">
        <View className="items-center gap-250">
          <View className="rounded-[4px] bg-alert-dark px-200 py-50">
            <TextPCaptionSemiBold className="text-content-invert uppercase">
              {text('badge')}
            </TextPCaptionSemiBold>
          </View>
          <TextH2PalmBig role="heading" className="text-center">
            {text('title')}
          </TextH2PalmBig>
          <TextH5SemiBold className="text-center">{text('description')}</TextH5SemiBold>
        </View>
        <View className="gap-300">
          <View className="flex-row items-center gap-250">
            <BaseIcon name="HourGlass" style={{ fontSize: 24, color: colors['yellow-700'] }} />
            <TextPStandard className="flex-1">{text('idVerificationPending')}</TextPStandard>
          </View>
          <View className="flex-row gap-250">
            <BaseIcon name="Blocked" style={{ fontSize: 24, color: colors['color-error-dark'] }} />
            <View className="flex-1 gap-50">
              <TextH6SemiBold>{text('bankAccountSetup')}</TextH6SemiBold>
              <TextPStandard className="text-content-secondary">
                {text('bankAccountDescription')}
              </TextPStandard>
            </View>
          </View>
        </View>
      </ScrollView>
      <ButtonBar>
        <Button
          className="flex-1"
          onPress={() => navigation.navigate(MY_ACCOUNT_ROUTE.Settings, {}, { pop: true })}
        >
          {text('continueToMyAccountButton')}
        </Button>
      </ButtonBar>
    </BaseScreen>
  );
};
