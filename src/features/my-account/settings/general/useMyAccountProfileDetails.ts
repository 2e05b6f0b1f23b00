import { useEffect, useEffectEvent } from 'react';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { areNamesLocked, toDetailsValues } from './detailsFields';
import { useDetailsForm } from './useDetailsForm';
import { useIdVerificationRecord } from './useIdVerificationRecord';

/** The names under which the user acts. */
export const useMyAccountProfileDetails = (user: MinimalUserFragment) => {
  const idVerification = useIdVerificationRecord(user);
  const { isSaving, resetTo, ...details } = useDetailsForm({
    user,
    idVerification,
    successKey: 'myAccount:profile.userDetailsHasBeenUpdated',
  });

  // Names that nobody can type any more are the stored ones, whatever else has been changed.
  const areLocked = areNamesLocked(idVerification);
  const { type, firstName, lastName } = toDetailsValues(user);
  const followNames = useEffectEvent(() => resetTo({ firstName, lastName }));
  useEffect(() => {
    if (areLocked && !isSaving) followNames();
  }, [areLocked, isSaving, firstName, lastName]);

  const isDone = idVerification.identityVerified && type === UserTypeEnum.Individual;
  return {
    ...details,
    idVerification,
    loading: isSaving,
    hiddenSubmitButton: isDone || idVerification.isUserIdVerifiedByPaymentProvider,
    onSubmit: async () => {
      if (await details.validate()) await details.save().catch(() => {});
    },
  };
};
