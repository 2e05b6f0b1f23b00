import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRedirect } from '@/navigation/useRedirect';
import { usePerson } from '@/services/session/person';
import { useAuth } from '@/services/session/useAuth';

/**
 * Around a modal of a signed-in person. When their session ends they are asked to sign in and find it as they left it;
 * for anybody else it closes.
 */
export const ModalOfPerson = ({ children }: PropsWithChildren) => {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const { isAuthorized, isAuthorizing } = useAuth();
  const { welcomePageRedirect } = useRedirect();
  const { number } = usePerson();
  const [owner] = useState(number);
  const isOwner = number === owner;
  const isFocused = useIsFocused();
  const isShut = isFocused && !isAuthorized && !isAuthorizing;
  const hasAsked = useRef(false);

  const askToSignIn = useEffectEvent(() => {
    // Whoever comes back without having signed in gives it up.
    if (hasAsked.current) navigation.goBack();
    else welcomePageRedirect({ previousRoute: name, params });
    hasAsked.current = !hasAsked.current;
  });
  useEffect(() => {
    if (isShut) askToSignIn();
  }, [isShut]);
  useEffect(() => {
    if (isAuthorized) hasAsked.current = false;
  }, [isAuthorized]);

  const close = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (isFocused && !isOwner) close();
  }, [isFocused, isOwner]);

  return isOwner ? children : null;
};
