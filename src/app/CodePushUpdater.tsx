import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { useBackgroundUpdate } from '@/services/updates/useBackgroundUpdate';
import { useForegroundUpdate } from '@/services/updates/useForegroundUpdate';
import { t } from '@/translations/i18n';
import { CheckInternetConnection } from './CheckInternetConnection';

/** Holds the app back while the first start of a new version looks for an update. */
export const CodePushUpdater = ({ children }: PropsWithChildren) => {
  const { isFinished, isUpdating } = useForegroundUpdate();
  useBackgroundUpdate();

  if (isFinished) return children;
  if (!isUpdating) return null;
  return (
    <View className="flex-1 items-center justify-center gap-200 bg-green-500">
      <Spinner size="large" colorClassName="accent-white" />
      <TextPStandard className="text-white">{t('codePush:forceUpdateInProgress')}</TextPStandard>
      <CheckInternetConnection />
    </View>
  );
};
