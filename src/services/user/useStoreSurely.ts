import { useState } from 'react';
import { getGraphQLErrors } from '../graphql/serverErrors';
import { SessionEndedError } from '../session/sessionErrors';
import { watchSession } from '../session/watchSession';
import { noteRecordChange } from './recordChanges';
import { useCatchUp } from './useCatchUp';
import type { MinimalUserFragment } from './user.generated';

/** For changes of the record that may fail halfway, or lose their answer: the record itself tells what was stored. */
export const useStoreSurely = () => {
  const catchUp = useCatchUp();
  const [isLooking, setIsLooking] = useState(false);

  return {
    isLooking,
    /** Rejects when the change isn't stored, or when nobody knows. `isStored` sees the record after every failure. */
    storeSurely: async (
      change: () => Promise<unknown>,
      isStored: (record: MinimalUserFragment) => boolean,
    ): Promise<void> => {
      const isCurrent = watchSession();
      const look = async (failure: unknown) => {
        // The next person's record says nothing of it.
        if (!isCurrent()) throw failure;
        setIsLooking(true);
        const record = await catchUp();
        setIsLooking(false);
        // A refusal stands, whatever went through before it.
        if (!record || !isStored(record) || getGraphQLErrors(failure).length) throw failure;
      };
      await change()
        .finally(noteRecordChange)
        .catch(look)
        .finally(() => {
          // Whoever has signed in meanwhile hears nothing of it.
          if (!isCurrent()) throw new SessionEndedError();
        });
    },
  };
};
