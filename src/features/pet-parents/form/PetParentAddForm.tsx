import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { t } from '@/translations/i18n';
import { sendPetParentAddedAmplitudeEvent } from '../petParentEvents';
import type { PetParentAddRouteParams } from '../petParentParams';
import { PetParentForm } from './PetParentForm';
import { DEFAULT_PET_PARENT_FORM_VALUES, toCreateInput } from './petParentValues';
import { useAddPetParent } from './useAddPetParent';
import { usePetParentForm } from './usePetParentForm';

export const PetParentAddForm = ({ parentType, onSuccess }: PetParentAddRouteParams) => {
  const notification = useNotification();
  const form = usePetParentForm(DEFAULT_PET_PARENT_FORM_VALUES);
  const { add, isAdding } = useAddPetParent({
    notification,
    onAdded: () => {
      sendPetParentAddedAmplitudeEvent(parentType);
      notification.successNotification('myAccount:profile.tabs.parents.successMessage', {
        i18nVariables: { parentType: t(`myAccount:profile.tabs.parents.${parentType.toLowerCase()}`) },
      });
      onSuccess();
    },
  });
  const save = form.handleSubmit((values) => add(toCreateInput(values, parentType)));
  return <PetParentForm form={form} loading={isAdding} onSave={() => save()} />;
};
