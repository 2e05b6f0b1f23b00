import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useOneAtATime } from '@/mobile-ui-library/useOneAtATime';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import type { OpenedFor } from '../negotiationParams';

/**
 * A window over the conversation closes once the reservation is no longer what it was opened for: the strip tells
 * what holds. One's own press changes it too, often before its answer is here, so the window waits for that.
 */
export const useReservationWindow = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { isOutdated = false } = useUnwrapParams<OpenedFor>();
  const { removeErrors } = useNotification();
  const [isSending, setIsSending] = useState(false);
  const run = useOneAtATime();

  const closeOutdated = useEffectEvent(() => {
    const { key: target, routes = [] } = navigation.getState() ?? {};
    // An error would speak of something that has happened meanwhile.
    removeErrors();
    if (routes.some((route) => route.key === key))
      navigation.dispatch({ ...StackActions.pop(), source: key, target });
  });
  const mustClose = isOutdated && !isSending;
  useEffect(() => {
    if (mustClose) closeOutdated();
  }, [mustClose]);

  return {
    /** After a wait: somebody may have left meanwhile, and another screen would be closed. */
    close: () => {
      if (navigation.isFocused()) navigation.goBack();
    },
    /** Once: the server refuses a second time, and the error would deny what has just been done. */
    send: (act: () => Promise<unknown>) =>
      run(async () => {
        setIsSending(true);
        await act().finally(() => setIsSending(false));
      }),
  };
};
