import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { PetParentEditRouteParams } from '../petParentParams';
import { useUpdatePetParentMutation } from '../petParents.generated';
import { PetParentForm } from './PetParentForm';
import { makeInitialValues, toUpdateInput } from './petParentValues';
import { usePetParentForm } from './usePetParentForm';

export const PetParentEditForm = ({ petParent, onSuccess }: PetParentEditRouteParams) => {
  const notification = useNotification();
  const form = usePetParentForm(makeInitialValues(petParent));
  const [update, { loading }] = useUpdatePetParentMutation({
    onError: notification.graphqlErrorNotification,
    onCompleted: () => {
      notification.successNotification('myAccount:profile.tabs.parents.editSuccessMessage');
      onSuccess();
    },
  });
  const save = form.handleSubmit(async (values) => {
    await update({ variables: { id: petParent.id, input: toUpdateInput(values, petParent) } });
  });
  return (
    <PetParentForm
      form={form}
      loading={loading}
      onSave={() => save()}
      isEditing
      initialPhotoUri={getOriginalImageUrl({ src: petParent.media?.[0]?.originalImage }) ?? undefined}
    />
  );
};
