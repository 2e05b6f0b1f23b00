import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { subscribeToNetwork } from '@/platform/network';
import { t } from '@/translations/i18n';

/** Says so while the device is offline. Presses go through to what it covers. */
export const CheckInternetConnection = () => {
  const [isConnected, setIsConnected] = useState(true);
  useEffect(() => subscribeToNetwork((state) => setIsConnected(state.isConnected !== false)), []);

  if (isConnected) return null;
  return (
    <View
      accessibilityLiveRegion="polite"
      className="pointer-events-none absolute top-[30px] right-[10px] left-[10px] z-10 h-[60px] items-center justify-center rounded-[8px] bg-red-500"
    >
      <TextPStandard className="text-center text-white">{t('common:noInternetConnection')}</TextPStandard>
    </View>
  );
};
