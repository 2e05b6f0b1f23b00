import { useState } from 'react';
import { getGraphQLErrors } from '../graphql/serverErrors';
import { SessionEndedError } from '../session/sessionErrors';
import { watchSession } from '../session/watchSession';
import { noteRecordChange } from './recordChanges';
import { useCatchUp } from './useCatchUp';
import type { MinimalUserFragment } from './user.generated';

/** For changes of the record whose answer may get lost: the record itself tells whether they were stored. */
export const useStoreSurely = () => {
  const catchUp = useCatchUp();
  const [isLooking, setIsLooking] = useState(false);

  const findStored = async (failure: unknown, isStored: (record: MinimalUserFragment) => boolean) => {
    // A refusal stores nothing.
    if (getGraphQLErrors(failure).length) throw failure;
    setIsLooking(true);
    const record = await catchUp();
    setIsLooking(false);
    if (!record || !isStored(record)) throw failure;
  };

  return {
    isLooking,
    /** Rejects when the change isn't stored, or when nobody knows. */
    storeSurely: async (
      change: () => Promise<unknown>,
      isStored: (record: MinimalUserFragment) => boolean,
    ): Promise<void> => {
      const isCurrent = watchSession();
      await change()
        .finally(noteRecordChange)
        .catch((failure: unknown) => findStored(failure, isStored))
        .finally(() => {
          // Whoever has signed in meanwhile hears nothing of it.
          if (!isCurrent()) throw new SessionEndedError();
        });
    },
  };
};
