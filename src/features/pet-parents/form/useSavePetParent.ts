import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useLookBeforeResend } from '@/services/lost-answers/useLookBeforeResend';
import type { ParentType } from '@/shared-common/schema.generated';
import type { OwnPetParent } from '../petParentParams';
import {
  GetMyPetParentsDocument,
  useCreatePetParentMutation,
  useUpdatePetParentMutation,
} from '../petParents.generated';
import { useRetirePetParent } from '../useRetirePetParent';
import { type PetParentFormValues, toCreateInput, toUpdateInput } from './petParentValues';

type Options = {
  /** A new one of this type, or one that is there already. */
  animal: ParentType | OwnPetParent;
  onSaved: () => void;
};

/** Saves a mother or father as the form shows them, once, also when an answer was lost on its way. */
export const useSavePetParent = ({ animal, onSaved }: Options) => {
  const client = useApolloClient();
  const { graphqlErrorNotification } = useNotification();
  const onError = (failure: Error) => {
    graphqlErrorNotification(failure);
    // The list shows what was stored, also to whoever gives up here.
    client.refetchQueries({ include: [GetMyPetParentsDocument] }).catch(() => undefined);
  };
  const [create, creating] = useCreatePetParentMutation({ onError, onCompleted: onSaved });
  const [update, updating] = useUpdatePetParentMutation({ onError, onCompleted: onSaved });
  const [retire, isRetiring] = useRetirePetParent(onError);
  const { resend, isLooking } = useLookBeforeResend(graphqlErrorNotification);
  const sentPhotos = useRef<(string | undefined)[]>([]);
  const edited = typeof animal === 'string' ? undefined : animal;

  const find = async () => {
    const { data } = await client.query({ query: GetMyPetParentsDocument, fetchPolicy: 'network-only' });
    return data?.getMyPetParents?.find(({ id, media }) =>
      // Each photo is uploaded for one animal alone.
      edited ? id === edited.id : media?.some((photo) => sentPhotos.current.includes(photo.id)),
    );
  };

  const add = (values: PetParentFormValues, parentType: ParentType) =>
    create({
      variables: { input: toCreateInput(values, parentType) },
      // The list has it at once: when it can't be read again, nothing else would tell it.
      update: (cache, { data }) => {
        const added = data?.createPetParent?.petParent;
        cache.updateQuery({ query: GetMyPetParentsDocument }, (held) =>
          held?.getMyPetParents && added ? { getMyPetParents: [...held.getMyPetParents, added] } : undefined,
        );
      },
    });
  const change = (values: PetParentFormValues, stored: OwnPetParent) =>
    update({ variables: { id: stored.id, input: toUpdateInput(values, stored) } });

  const send = async (values: PetParentFormValues, stored?: OwnPetParent) => {
    sentPhotos.current.push(values.photo);
    if (typeof animal !== 'string') return change(values, stored ?? animal);
    if (!stored) return add(values, animal);
    if (stored.categoryKey === values.categoryKey) return change(values, stored);
    // The server never makes a cat of a dog.
    const { error } = await retire(stored.id);
    return error ? { error } : add(values, animal);
  };

  return {
    save: (values: PetParentFormValues) => resend(find, (stored) => send(values, stored)),
    isSaving: creating.loading || updating.loading || isRetiring || isLooking,
  };
};
