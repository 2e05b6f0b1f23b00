import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';

/** Milliseconds that nobody takes for waiting. */
const PATIENCE = 300;

/** Stands below the head of a page until the rest of it arrives. */
export const DetailsOnTheirWay = () => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View className="h-[240px] items-center bg-surface-primary">
      {isLate && <Spinner size="large" colorClassName="accent-brand" />}
    </View>
  );
};
