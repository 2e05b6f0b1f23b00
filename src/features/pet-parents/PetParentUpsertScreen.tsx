import { useNavigation } from '@react-navigation/native';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { ParentType } from '@/shared-common/schema.generated';
import { t } from '@/translations/i18n';
import { PetParentAddForm } from './form/PetParentAddForm';
import { PetParentEditForm } from './form/PetParentEditForm';
import { ModalHeader } from './ModalHeader';
import type { PetParentAddRouteParams, PetParentEditRouteParams } from './petParentParams';

const titles = {
  add: { [ParentType.Mother]: 'addMother', [ParentType.Father]: 'addFather' },
  edit: { [ParentType.Mother]: 'editMother', [ParentType.Father]: 'editFather' },
};

/** Adds a mother or a father, or edits the one it is given. */
export const PetParentUpsertScreen = () => {
  const navigation = useNavigation();
  const { petParent, parentType, onSuccess } = useUnwrapParams<
    PetParentAddRouteParams & PetParentEditRouteParams
  >();
  const type = petParent?.parentType ?? parentType ?? ParentType.Mother;
  const handleSuccess = () => {
    onSuccess?.();
    if (navigation.isFocused()) navigation.goBack();
  };
  return (
    <BaseScreen
      edges={['top', 'bottom']}
      containerStyle={{ backgroundColor: colors['color-surface-primary'] }}
    >
      <ModalHeader
        title={t(`myAccount:profile.tabs.parents.${titles[petParent ? 'edit' : 'add'][type]}`)}
        onClose={() => navigation.goBack()}
      />
      {petParent ? (
        <PetParentEditForm petParent={petParent} onSuccess={handleSuccess} />
      ) : (
        <PetParentAddForm parentType={type} onSuccess={handleSuccess} />
      )}
    </BaseScreen>
  );
};
