import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { t } from '@/translations/i18n';
import { sendPetParentAddedAmplitudeEvent } from '../petParentEvents';
import type { PetParentAddRouteParams } from '../petParentParams';
import { useCreatePetParentMutation } from '../petParents.generated';
import { PetParentForm } from './PetParentForm';
import { DEFAULT_PET_PARENT_FORM_VALUES, toCreateInput } from './petParentValues';
import { usePetParentForm } from './usePetParentForm';

export const PetParentAddForm = ({ parentType, onSuccess }: PetParentAddRouteParams) => {
  const notification = useNotification();
  const form = usePetParentForm(DEFAULT_PET_PARENT_FORM_VALUES);
  const [create, { loading }] = useCreatePetParentMutation({
    onError: notification.graphqlErrorNotification,
    onCompleted: () => {
      sendPetParentAddedAmplitudeEvent(parentType);
      notification.successNotification('myAccount:profile.tabs.parents.successMessage', {
        i18nVariables: { parentType: t(`myAccount:profile.tabs.parents.${parentType.toLowerCase()}`) },
      });
      onSuccess();
    },
  });
  const save = form.handleSubmit(async (values) => {
    await create({ variables: { input: toCreateInput(values, parentType) } });
  });
  return <PetParentForm form={form} loading={loading} onSave={() => save()} />;
};
