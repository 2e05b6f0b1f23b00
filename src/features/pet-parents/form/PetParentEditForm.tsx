/*
 * Edits a stored mother or father. The same form as for adding is filled from the stored animal,
 * and useSavePetParent gets the whole animal instead of a type, which makes it send an update with
 * the changes alone.
 */
import { getOriginalImageUrl } from '@/mobile-ui-library/images/imageUrls';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { PetParentEditRouteParams } from '../petParentParams';
import { PetParentForm } from './PetParentForm';
import { makeInitialValues } from './petParentValues';
import { usePetParentForm } from './usePetParentForm';
import { useSavePetParent } from './useSavePetParent';

export const PetParentEditForm = ({ petParent, onSuccess }: PetParentEditRouteParams) => {
  const notification = useNotification();
  // The values are made anew on each render, but usePetParentForm keeps the first ones, so a later
  // copy of the animal doesn't overwrite what was typed.
  const form = usePetParentForm(makeInitialValues(petParent));
  const { save, isSaving } = useSavePetParent({
    animal: petParent,
    onSaved: () => {
      notification.successNotification('myAccount:profile.tabs.parents.editSuccessMessage');
      onSuccess();
    },
  });
  return (
    <PetParentForm
      form={form}
      loading={isSaving}
      onSave={form.handleSubmit(save)}
      isEditing
      initialPhotoUri={getOriginalImageUrl({ src: petParent.media?.[0]?.originalImage }) ?? undefined}
    />
  );
};
