import { useRef, useState } from 'react';
import { isConnectionLost } from '../network/isConnectionLost';

type Outcome = { error?: unknown } | undefined;

/**
 * For what may stand there once only. After a lost answer nobody knows whether it was stored: the next attempt looks for
 * it first, and where nobody can look, nothing is sent.
 */
export const useLookBeforeResend = (tellFailure: (failure: unknown) => void) => {
  const isUnknown = useRef(false);
  const [isLooking, setIsLooking] = useState(false);

  const look = async <TStored>(find: () => Promise<TStored>) => {
    setIsLooking(true);
    const answer = await find().then(
      (stored) => ({ stored }),
      (failure: unknown) => tellFailure(failure),
    );
    setIsLooking(false);
    return answer;
  };

  return {
    isLooking,
    /** Gives `send` what an earlier attempt has stored, if it has. */
    resend: async <TStored>(
      find: () => Promise<TStored | undefined>,
      send: (stored?: TStored) => Promise<Outcome>,
    ) => {
      const answer = isUnknown.current ? await look(find) : { stored: undefined };
      if (!answer) return;
      const outcome = await send(answer.stored);
      // A refusal says nothing about the attempts before it.
      if (isConnectionLost(outcome?.error)) isUnknown.current = true;
      else if (!outcome?.error) isUnknown.current = false;
    },
  };
};
