import { useState } from 'react';
import { View } from 'react-native';
import { VerifyIdBlock } from '@/features/id-verification/VerifyIdBlock';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { t } from '@/translations/i18n';
import { MyAccountProfileForm } from '../../form/MyAccountProfileForm';
import { useFormUnsavedChanges } from '../../useFormUnsavedChanges';
import { MyAccountProfileBox } from '../MyAccountProfileBox';
import { AccountSummary } from './AccountSummary';
import { MyAccountProfileDetailsAccountTypeModal } from './MyAccountProfileDetailsAccountTypeModal';
import { MyAccountProfileDetailsAvatar } from './MyAccountProfileDetailsAvatar';
import { useMyAccountProfileDetails } from './useMyAccountProfileDetails';

export const MyAccountProfileDetails = ({ user }: { user: MinimalUserFragment }) => {
  const details = useMyAccountProfileDetails(user);
  const { form, fields, idVerification, loading, hiddenSubmitButton, onSubmit } = details;
  const [isTypeChanging, setIsTypeChanging] = useState(false);
  const { isCheckOffered, identityVerificationPending } = idVerification;
  useFormUnsavedChanges({
    isChanged: form.formState.isDirty,
    validate: details.validate,
    save: details.save,
  });
  return (
    <MyAccountProfileBox headerText={t('myAccount:profile.generalInformation')}>
      <View className="gap-400">
        <View className="flex-row items-center gap-400">
          <MyAccountProfileDetailsAvatar user={user} />
          <AccountSummary
            user={user}
            idVerification={idVerification}
            onChangeType={() => setIsTypeChanging(true)}
          />
        </View>
        {(isCheckOffered || identityVerificationPending) && (
          <VerifyIdBlock
            isPending={identityVerificationPending}
            getMyIdVerificationStatus={idVerification.getMyIdVerificationStatus}
          />
        )}
        <MyAccountProfileForm
          form={form}
          fields={fields}
          loading={loading}
          hiddenSubmitButton={hiddenSubmitButton}
          onSubmit={onSubmit}
        />
      </View>
      {isTypeChanging && (
        <MyAccountProfileDetailsAccountTypeModal
          user={user}
          idVerification={idVerification}
          onClose={() => setIsTypeChanging(false)}
        />
      )}
    </MyAccountProfileBox>
  );
};
