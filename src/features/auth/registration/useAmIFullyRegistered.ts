import { useEffect, useEffectEvent, useState } from 'react';
import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import { useAmIFullyRegisteredQuery } from '../auth.generated';

const POLL_INTERVAL = 5000;

/** Waits until the API knows a new account, whose tokens work only then. */
export const useAmIFullyRegistered = (onRegistered: (pair: AuthToken) => void) => {
  const [autologinCredentials, setAutologinCredentials] = useState<AuthToken>();
  const { data, stopPolling } = useAmIFullyRegisteredQuery({
    skip: !autologinCredentials,
    pollInterval: POLL_INTERVAL,
    fetchPolicy: 'network-only',
    context: { headers: { authorization: autologinCredentials?.token } },
  });
  const isRegistered = Boolean(data?.me?.id);

  const finish = useEffectEvent(() => {
    if (!autologinCredentials) return;
    stopPolling();
    setAutologinCredentials(undefined);
    onRegistered(autologinCredentials);
  });
  useEffect(() => {
    if (isRegistered) finish();
  }, [isRegistered]);

  return { autologinCredentials, setAutologinCredentials };
};
