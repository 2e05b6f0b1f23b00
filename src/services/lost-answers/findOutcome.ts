import { SessionEndedError } from '../session/sessionErrors';
import { watchSession } from '../session/watchSession';

/**
 * Makes a change that the server may have made though its answer got lost: after a failure `find` looks for it there,
 * and what it finds stands for the answer. Rejects with the first failure otherwise.
 *
 * For changes of the user's record take `useStoreSurely`. For what would stand there twice if it were sent again, like
 * a saved search, take `useLookBeforeResend`. For all others take this.
 */
export const findOutcome = <TAnswer, TFound>(
  send: () => Promise<TAnswer>,
  /** Judges refusals, too: some only say that it was done before. */
  find: (failure: unknown) => Promise<TFound | false | undefined>,
): Promise<TAnswer | TFound> => {
  const isCurrent = watchSession();
  const look = async (failure: unknown) => {
    // After another person's sign-in, `find` would look at their data.
    const found = isCurrent() && (await find(failure).catch(() => false as const));
    if (!found) throw failure;
    return found;
  };
  return send()
    .catch(look)
    .finally(() => {
      // Whoever has signed in meanwhile hears nothing of it.
      if (!isCurrent()) throw new SessionEndedError();
    });
};
