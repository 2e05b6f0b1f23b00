import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { updateTokens } from '@/services/session/authState';
import { MobileAuthTokenStorage } from '@/services/session/MobileAuthTokenStorage';
import { watchSession } from '@/services/session/watchSession';
import { useAuthDispatch } from './useAuthDispatch';

/** Whether an attempt to sign in still counts. What comes later changes nothing: no session, no word, no screen. */
export type Holds = () => boolean;

export type SignInAttempt = {
  /** The screen is busy: from the press until the attempt ends, or with a session until the screen is left. */
  isRunning: boolean;
  /** In place of the screen's last one. It holds until the screen is left or somebody is signed in. */
  begin: () => Holds;
  /** Makes the screen usable again. Only for an attempt that holds, or to give one up. */
  end: () => void;
};

/** Every way to sign in or up goes through one of these, kept by the screen that it starts on. */
export const useSignInAttempt = (): SignInAttempt => {
  const navigation = useNavigation();
  const dispatch = useAuthDispatch();
  const current = useRef<object>(undefined);
  const [isRunning, setIsRunning] = useState(false);

  const end = () => {
    current.current = undefined;
    setIsRunning(false);
    // Somebody may be signed in by now, and stays so.
    dispatch(updateTokens(MobileAuthTokenStorage.getInstance().getAuthToken()));
  };

  const leave = useEffectEvent(() => {
    if (current.current) end();
  });
  useEffect(() => {
    const stopListening = navigation.addListener('blur', () => leave());
    return () => {
      stopListening();
      leave();
    };
  }, [navigation]);

  return {
    isRunning,
    begin: () => {
      const attempt = {};
      const isSameSession = watchSession();
      current.current = attempt;
      setIsRunning(true);
      // The end of an older session, which a sign-in may have to wait for, takes nobody's place.
      return () =>
        current.current === attempt &&
        (isSameSession() || !MobileAuthTokenStorage.getInstance().getAuthToken());
    },
    end,
  };
};
