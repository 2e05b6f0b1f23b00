import { View } from 'react-native';
import { isBreederOrFeaturedBreeder } from '@/services/user/isBreeder';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { marketplace } from '@/sites';
import { MyAccountProfileForm } from '../form/MyAccountProfileForm';
import { useFormUnsavedChanges } from '../unsavedChanges';
import { getFields } from './profileFields';
import { useMyAccountProfileBasics } from './useMyAccountProfileBasics';

export const MyProfileBasics = ({ user }: { user: MinimalUserFragment }) => {
  const { form, isLoadingMedia, loading, shouldDisableSubmit, onSubmit, handleSubmit } =
    useMyAccountProfileBasics(user);
  useFormUnsavedChanges({
    isChanged: form.formState.isDirty,
    validate: () => form.trigger(),
    save: onSubmit,
  });
  return (
    <View className="rounded-[8px] bg-surface-primary p-300">
      <MyAccountProfileForm
        form={form}
        fields={getFields(marketplace, isLoadingMedia && isBreederOrFeaturedBreeder(user))}
        loading={loading}
        disableSubmit={shouldDisableSubmit}
        onSubmit={handleSubmit}
      />
    </View>
  );
};
