import type { ApolloCache } from '@apollo/client';
import { GetMyPetParentsDocument, type OwnPetParentFragment } from './petParents.generated';

// The list is right at once: when it can't be read again, nothing else would tell it.

export const addToPetParents = (cache: ApolloCache, added?: OwnPetParentFragment | null) =>
  cache.updateQuery({ query: GetMyPetParentsDocument }, (held) =>
    held?.getMyPetParents && added ? { getMyPetParents: [...held.getMyPetParents, added] } : undefined,
  );

export const removeFromPetParents = (cache: ApolloCache, id: string) =>
  cache.evict({ id: cache.identify({ __typename: 'PetParent', id }) });
