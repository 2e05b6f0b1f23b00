import { useState } from 'react';
import { isRefusal } from '../graphql/serverErrors';
import { noteRecordChange } from '../user/recordChanges';
import { useCatchUp } from '../user/useCatchUp';
import type { MinimalUserFragment } from '../user/user.generated';
import { findOutcome } from './findOutcome';

/** For all changes of the user's record, which may fail halfway: the record itself tells what was stored. */
export const useStoreSurely = () => {
  const catchUp = useCatchUp();
  const [isLooking, setIsLooking] = useState(false);

  return {
    isLooking,
    /** Rejects when the change isn't stored, or when nobody knows. `isStored` sees the record after every failure. */
    storeSurely: (change: () => Promise<unknown>, isStored: (record: MinimalUserFragment) => boolean) =>
      findOutcome(
        () => change().finally(noteRecordChange),
        async (failure) => {
          setIsLooking(true);
          const record = await catchUp().finally(() => setIsLooking(false));
          // A refusal stands, whatever went through before it.
          return record && isStored(record) && !isRefusal(failure);
        },
      ),
  };
};
