import { Modal, View } from 'react-native';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import { logo as Logo } from '@/sites';
import { t } from '@/translations/i18n';
import { AppStoreButton } from './AppStoreButton';

/** Covers the app while the flag service finds its version too old. There is no way past it but the store. */
export const ForceUpdateModal = () => {
  const isForced = useFeatureFlag(FeatureFlags.ForceUpdateEnabled);
  // Most people never see it: nothing of it is made before.
  if (!isForced) return null;
  return (
    <Modal
      testID="ForceUpdateModal"
      visible
      animationType="slide"
      presentationStyle="fullScreen"
      onRequestClose={() => {}}
    >
      <View className="flex-1 items-center justify-center bg-white">
        <Logo style={{ marginBottom: 30 }} />
        <TextH3PalmMedium role="heading" className="mx-[20px] mb-[30px] text-center">
          {t('forceUpdateModal:header')}
        </TextH3PalmMedium>
        <AppStoreButton />
      </View>
    </Modal>
  );
};
