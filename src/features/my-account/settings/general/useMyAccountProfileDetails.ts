import { useEffect, useEffectEvent, useRef } from 'react';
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

  // What was typed for another type of account stands in fields that nobody sees any more.
  const shownType = useRef(type);
  const beginAnew = useEffectEvent(() => resetTo(toDetailsValues(user)));
  useEffect(() => {
    if (isSaving || type === shownType.current) return;
    shownType.current = type;
    beginAnew();
  }, [isSaving, type]);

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
