import { useRef, useState } from 'react';
import { beginAttempt, failedOperationOf } from '../graphql/attempts';
import { isRefusal } from '../graphql/serverErrors';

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
    return find()
      .then((stored) => ({ stored }), tellFailure)
      .finally(() => setIsLooking(false));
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
      if (!isRefusal(outcome?.error)) lost.current = outcome?.error;
      return outcome;
    },
  };
};
