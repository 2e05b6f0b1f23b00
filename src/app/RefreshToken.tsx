import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { splashScreen } from '@/platform/splashScreen';
import { restoreProgress } from '@/services/session/restoreSession';
import { restoreSessionAtStart } from '@/services/session/sessionRestored';

const SPLASH_TIME_LIMIT = 10_000;

/** Restores the session behind the splash screen, which leaves in time whatever the server does. */
export const RefreshToken = () => {
  // Plain state, so that the overlay leaves in the same drawing in which the auth state changes.
  const [isExchanging, setIsExchanging] = useState(restoreProgress.isExchanging);
  useEffect(() => {
    const follow = () => setIsExchanging(restoreProgress.isExchanging());
    // The exchange may have ended while the app was first drawn.
    follow();
    return restoreProgress.subscribe(follow);
  }, []);

  useEffect(() => {
    const timer = setTimeout(splashScreen.hide, SPLASH_TIME_LIMIT);
    restoreSessionAtStart().then(() => {
      clearTimeout(timer);
      splashScreen.hide();
    });
  }, []);

  if (!isExchanging) return null;
  return (
    <View className="absolute inset-0 z-1 items-center justify-center bg-white opacity-50">
      <Spinner size="large" />
    </View>
  );
};
