import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAuth } from '@/services/session/useAuth';
import type { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import { TAB_ROUTE } from './routes';
import { useRedirect } from './useRedirect';
import { useUnwrapParams } from './useUnwrapParams';

/** For the screen of a tab: whoever stands on it when their session ends is asked to sign in, and comes back to it. */
export const useSignInRequired = () => {
  const navigation = useNavigation();
  const { name } = useRoute();
  const { ostrell_source } = useUnwrapParams<{ ostrell_source: AuthOstrellSource }>();
  const { isAuthorized, isAuthorizing } = useAuth();
  const { welcomePageRedirect } = useRedirect();
  const isShut = useIsFocused() && !isAuthorized && !isAuthorizing;

  const leave = useEffectEvent(() => {
    // Who goes back from the sign-in must not end up here again.
    navigation.navigate(TAB_ROUTE.Listings);
    welcomePageRedirect({ previousRoute: name, ostrell_source });
  });
  useEffect(() => {
    if (isShut) leave();
  }, [isShut]);
};
