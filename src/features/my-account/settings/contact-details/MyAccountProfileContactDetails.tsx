import type { MinimalUserFragment } from '@/services/user/user.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { MyAccountProfileForm } from '../../form/MyAccountProfileForm';
import { useFormUnsavedChanges } from '../../useFormUnsavedChanges';
import { MyAccountProfileBox } from '../MyAccountProfileBox';
import { isMarketer, isMarketerBreederAccount } from './accountKinds';
import { useMyAccountProfileContactDetails } from './useMyAccountProfileContactDetails';

export const MyAccountProfileContactDetails = ({ user }: { user: MinimalUserFragment }) => {
  const { form, fields, loading, onSubmit, ...contact } = useMyAccountProfileContactDetails(user);
  useFormUnsavedChanges({
    isChanged: form.formState.isDirty,
    validate: () => form.trigger(),
    save: onSubmit,
  });
  return (
    <MyAccountProfileBox headerText={t('myAccount:profile.contactDetails')}>
      <MyAccountProfileForm
        form={form}
        fields={fields}
        data={{
          marketplace,
          isMarketerUser: isMarketer(user),
          isMarketerBreederUser: isMarketerBreederAccount(user),
        }}
        loading={loading}
        onSubmit={contact.handleSubmit}
        onRevealPress={contact.revealSecondaryNumber}
        onDeletePhoneNumberPress={contact.handleDeletePhoneNumber}
      />
    </MyAccountProfileBox>
  );
};
