import { useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { UserError } from '@/services/user/UserError';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { IdentityStatus } from '@/shared-common/schema.generated';
import type { DetailName, DetailsValues, IdVerification } from './detailsFields';
import { toDetailsInput } from './detailsInput';

type Options = { user: MinimalUserFragment; idVerification: IdVerification; successKey: string };

/** Saves names and account type. Rejects when it fails; the user has been told. */
export const useSaveDetails = ({ user, idVerification, successKey }: Options) => {
  const notification = useNotification();
  const [isSaving, setIsSaving] = useState(false);
  const { updateUser, refreshUser } = useUser({
    update: {
      onError: notification.graphqlErrorNotification,
      onCompleted: () => notification.successNotification(successKey),
    },
  });

  const isIdentityKnown = user.identityStatus === IdentityStatus.Verified;
  const { identityVerified, identityVerificationPending } = idVerification;
  /** A check that ends while the form is open sets the names: the form's own ones no longer hold. */
  const readRecord = async () => {
    if (isIdentityKnown || !(identityVerified || identityVerificationPending)) return user;
    const record = await refreshUser().catch((error) => {
      notification.graphqlErrorNotification(error);
      throw error;
    });
    if (!record) throw new UserError('These details are of somebody who has left');
    return record;
  };

  const save = async (values: DetailsValues, names: DetailName[]) => {
    const record = await readRecord();
    const check = {
      ...idVerification,
      identityVerified: identityVerified || record.identityStatus === IdentityStatus.Verified,
    };
    const generalInformations = toDetailsInput(values, names, record, check);
    await updateUser({ variables: { input: { generalInformations } } });
  };
  return {
    isSaving,
    save: async (values: DetailsValues, names: DetailName[]) => {
      setIsSaving(true);
      await save(values, names).finally(() => setIsSaving(false));
    },
  };
};
