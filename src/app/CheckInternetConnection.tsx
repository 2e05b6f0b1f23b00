import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AlertText } from '@/mobile-ui-library/AlertText';
import { subscribeToNetwork } from '@/platform/network';
import { t } from '@/translations/i18n';

/** Says so while the device is offline. Presses go through to what it covers. */
export const CheckInternetConnection = () => {
  const [isConnected, setIsConnected] = useState(true);
  useEffect(() => subscribeToNetwork((state) => setIsConnected(state.isConnected !== false)), []);

  if (isConnected) return null;
  return (
    <View className="pointer-events-none absolute top-[30px] right-[10px] left-[10px] z-10 h-[60px] items-center justify-center rounded-[8px] bg-red-500">
      <AlertText className="text-center text-white" text={t('common:noInternetConnection')} />
    </View>
  );
};
