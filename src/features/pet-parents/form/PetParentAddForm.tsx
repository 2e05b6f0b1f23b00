/*
 * Adds a new mother or father with an empty form. Pressing save runs the form's handleSubmit,
 * which hands the values to useSavePetParent; once they are stored, the event is sent, the user is
 * told, and onSuccess takes over.
 */
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { t } from '@/translations/i18n';
import { sendPetParentAddedAmplitudeEvent } from '../petParentEvents';
import type { PetParentAddRouteParams } from '../petParentParams';
import { PetParentForm } from './PetParentForm';
import { DEFAULT_PET_PARENT_FORM_VALUES } from './petParentValues';
import { usePetParentForm } from './usePetParentForm';
import { useSavePetParent } from './useSavePetParent';

export const PetParentAddForm = ({ parentType, onSuccess }: PetParentAddRouteParams) => {
  const notification = useNotification();
  const form = usePetParentForm(DEFAULT_PET_PARENT_FORM_VALUES);
  const { save, isSaving } = useSavePetParent({
    animal: parentType,
    // Runs after a create, and also after an update: a second try that finds the parent already
    // stored changes that one instead of adding another.
    onSaved: () => {
      sendPetParentAddedAmplitudeEvent(parentType);
      notification.successNotification('myAccount:profile.tabs.parents.successMessage', {
        i18nVariables: { parentType: t(`myAccount:profile.tabs.parents.${parentType.toLowerCase()}`) },
      });
      onSuccess();
    },
  });
  return <PetParentForm form={form} loading={isSaving} onSave={form.handleSubmit(save)} />;
};
