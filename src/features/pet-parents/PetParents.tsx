import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { LoadFailed } from '@/mobile-ui-library/LoadFailed';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import type { ParentType } from '@/shared-common/schema.generated';
import { PetParentAddButtons } from './list/PetParentAddButtons';
import { PetParentDeleteModal } from './list/PetParentDeleteModal';
import { PetParentsList } from './list/PetParentsList';
import { addPetParentStartedAmplitudeEvent } from './petParentEvents';
import type { OwnPetParent, PetParentAddRouteParams, PetParentEditRouteParams } from './petParentParams';
import { useGetMyPetParentsQuery } from './petParents.generated';
import { useRetirePetParent } from './useRetirePetParent';

/** The parents of a breeder's litters: shown on the profile, and ready for adverts. */
export const PetParents = () => {
  const navigation = useNavigation();
  const notification = useNotification();
  const { data, loading, error, refetch } = useGetMyPetParentsQuery({ fetchPolicy: 'network-only' });
  const [chosen, setChosen] = useState<OwnPetParent>();
  const [retiring, setRetiring] = useState<string[]>([]);
  const [sendRetirement] = useRetirePetParent(notification.graphqlErrorNotification);

  // What was saved is saved, also when the list can't be read again.
  const reload = () => refetch().catch(() => undefined);
  const onSuccess = () => {
    reload();
  };

  const add = (parentType: ParentType) => {
    addPetParentStartedAmplitudeEvent(parentType);
    const params: PetParentAddRouteParams = { parentType, onSuccess };
    navigation.navigate(MY_ACCOUNT_ROUTE.PetParentAdd, params);
  };
  const edit = (petParent: OwnPetParent) => {
    const params: PetParentEditRouteParams = { petParent, onSuccess };
    navigation.navigate(MY_ACCOUNT_ROUTE.PetParentEdit, params);
  };
  const retire = async (id: string) => {
    setRetiring((ids) => [...ids, id]);
    const { error } = await sendRetirement(id);
    // After a failure too: the animal may be gone, and only the answer was lost.
    const left = (await reload())?.data?.getMyPetParents;
    setRetiring((ids) => ids.filter((other) => other !== id));
    if (error && (!left || left.some((other) => other.id === id))) return;
    if (error) notification.removeErrors();
    // Meanwhile the question may be about another one.
    setChosen((held) => (held?.id === id ? undefined : held));
    notification.successNotification('myAccount:profile.tabs.parents.parentRemoved');
  };

  const petParents = data?.getMyPetParents;
  return (
    <View className="gap-250">
      {petParents ? (
        <PetParentsList petParents={petParents} onEditPress={edit} onDeletePress={setChosen} />
      ) : error ? (
        <LoadFailed failure={error} isRetrying={loading} onRetry={reload} />
      ) : (
        <View className="min-h-[200px] items-center justify-center">
          <Spinner size="large" />
        </View>
      )}
      <PetParentAddButtons onAdd={add} />
      <PetParentDeleteModal
        petParent={chosen}
        loading={chosen !== undefined && retiring.includes(chosen.id)}
        onClose={() => setChosen(undefined)}
        onConfirm={retire}
      />
    </View>
  );
};
