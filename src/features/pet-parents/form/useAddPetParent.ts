/*
 * Adds a pet parent and remembers whether the last try ended without an answer. If it did, the
 * next add first asks the server for the list and creates nothing when the parent is there
 * already.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import type { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { isConnectionLost } from '@/services/network/isConnectionLost';
import type { CreatePetParentInput } from '@/shared-common/schema.generated';
import { GetMyPetParentsDocument, useCreatePetParentMutation } from '../petParents.generated';

type Options = { notification: ReturnType<typeof useNotification>; onAdded: () => void };

/** Adds a mother or father once, also when the server's answer was lost on its way. */
export const useAddPetParent = ({ notification, onAdded }: Options) => {
  const client = useApolloClient();
  // A ref, because it must last until the next try but changes nothing on the screen.
  const wasAnswerLost = useRef(false);
  const [isAsking, setIsAsking] = useState(false);
  const [create, { loading }] = useCreatePetParentMutation({
    onError: (failure) => {
      // Set anew by every failure, so an answer that refuses the input clears it again and the
      // next try goes straight to create.
      wasAnswerLost.current = isConnectionLost(failure);
      notification.graphqlErrorNotification(failure);
    },
    onCompleted: onAdded,
  });

  /** Each photo is uploaded for one parent alone. */
  const isThere = async ({ mediaId }: CreatePetParentInput) => {
    // The cache can't know of a parent whose answer was lost, so the list must come from the
    // server.
    const { data } = await client.query({ query: GetMyPetParentsDocument, fetchPolicy: 'network-only' });
    return data?.getMyPetParents?.some((parent) => parent?.media?.some((photo) => photo?.id === mediaId));
  };

  const add = async (input: CreatePetParentInput) => {
    if (wasAnswerLost.current) {
      setIsAsking(true);
      const isAdded = await isThere(input).catch(() => false);
      setIsAsking(false);
      // The earlier try did succeed, so this ends just as a completed create does.
      if (isAdded) return onAdded();
    }
    await create({ variables: { input } });
  };
  return { add, isAdding: loading || isAsking };
};
