import { ParentStatus } from '@/shared-common/schema.generated';
import { useUpdatePetParentStatusMutation } from './petParents.generated';

/** Takes an animal off the list, at once: when the list can't be read again, nothing else would tell it. */
export const useRetirePetParent = (onError: (failure: Error) => void) => {
  const [updateStatus, { loading }] = useUpdatePetParentStatusMutation({ onError });
  const retire = (id: string) =>
    updateStatus({
      variables: { id, input: { status: ParentStatus.Deleted } },
      update: (cache) => cache.evict({ id: cache.identify({ __typename: 'PetParent', id }) }),
    });
  return [retire, loading] as const;
};
