import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { isBreederOrFeaturedBreeder } from '@/services/user/isBreeder';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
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
    <View className="gap-300 rounded-[8px] bg-surface-primary p-300">
      <MyAccountProfileForm
        form={form}
        fields={getFields(marketplace, isLoadingMedia && isBreederOrFeaturedBreeder(user))}
        hiddenSubmitButton
      />
      <Button
        size="large"
        className="min-w-[50%] self-start"
        testID="confirm-button"
        loading={loading}
        disabled={shouldDisableSubmit}
        onPress={handleSubmit}
      >
        {t('myAccount:profile.confirmChanges')}
      </Button>
    </View>
  );
};
