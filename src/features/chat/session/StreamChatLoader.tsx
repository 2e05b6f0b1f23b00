import { useEffect } from 'react';
import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { logger } from '@/services/logger/logger';

const PATIENCE = 3000;

export const StreamChatLoader = () => {
  useEffect(() => {
    const timer = setTimeout(() => {
      const name = 'StreamChatLoaderTimeout';
      logger.recordError(new Error(name), name);
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View className="flex-1 items-center justify-center bg-surface-primary">
      <Spinner size="large" />
    </View>
  );
};
