import { useRef, useState } from 'react';
import { isConnectionLost } from '../network/isConnectionLost';
import { beginAttempt, failedOperationOf } from './attempts';

type Outcome = { error?: unknown } | undefined;

/**
 * For what may stand there once only. After a lost answer nobody knows whether it was stored: the next attempt looks for
 * it first, and where nobody can look, nothing is sent.
 */
export const useLookBeforeResend = (tellFailure: (failure: unknown) => void) => {
  /** The failure of the attempt whose outcome isn't known. */
  const lost = useRef<unknown>(undefined);
  const [isLooking, setIsLooking] = useState(false);

  const look = async <TStored>(find: () => Promise<TStored>) => {
    // What follows may be another operation, which wouldn't take the old failure's toast away.
    const operation = failedOperationOf(lost.current);
    if (operation) beginAttempt(operation);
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
    /** Gives `send` what an earlier attempt has stored, if it has. The result is that of `send`. */
    resend: async <TStored, TOutcome extends Outcome>(
      find: () => Promise<TStored | undefined>,
      send: (stored?: TStored) => Promise<TOutcome>,
    ) => {
      const answer = lost.current ? await look(find) : { stored: undefined };
      if (!answer) return undefined;
      const outcome = await send(answer.stored);
      // A refusal says nothing about the attempts before it.
      if (isConnectionLost(outcome?.error)) lost.current = outcome?.error;
      else if (!outcome?.error) lost.current = undefined;
      return outcome;
    },
  };
};
