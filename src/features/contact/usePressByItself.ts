import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** What a route asks for on behalf of somebody who had to sign in first. */
type Errand = 'openChatOnMount' | 'showPhoneNumbersOnMount' | 'openReportOnMount';

/** Goes on with what somebody had pressed before they had to sign in. */
export const usePressByItself = (errand: Errand, isReady: boolean, press: () => void) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const follow = useEffectEvent(() => {
    // The route may be drawn anew later, for whoever signs in then.
    navigation.setParams({ [errand]: undefined });
    press();
  });
  useEffect(() => {
    if (isReady) follow();
  }, [isReady]);
};
