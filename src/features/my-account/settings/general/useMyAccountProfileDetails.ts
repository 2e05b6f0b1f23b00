import { useEffect, useEffectEvent } from 'react';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { UserGeneralInformationsSchema } from '@/shared-common/validation/UserGeneralInformationsSchema';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { trimTexts } from '../../form/trimTexts';
import { useFormWithSavedValues } from '../../form/useFormWithSavedValues';
import {
  areNamesLocked,
  type DetailsValues,
  getDetailFields,
  getDetailNames,
  getNamesToValidate,
  toDetailsValues,
} from './detailsFields';
import { useIdVerificationRecord } from './useIdVerificationRecord';
import { useSaveDetails } from './useSaveDetails';

export const detailsResolver = validationResolverFactory<DetailsValues>(UserGeneralInformationsSchema());

/** The names under which the user acts. */
export const useMyAccountProfileDetails = (user: MinimalUserFragment) => {
  const idVerification = useIdVerificationRecord(user);
  const { save, isSaving } = useSaveDetails({
    user,
    idVerification,
    successKey: 'myAccount:profile.userDetailsHasBeenUpdated',
  });
  const stored = toDetailsValues(user);
  const { form, setSaved, resetTo } = useFormWithSavedValues<DetailsValues>({
    resolver: detailsResolver,
    defaultValues: stored,
    stored,
    isSaving,
  });
  const names = getDetailNames(form.watch('type'));

  const changeType = useEffectEvent(() => resetTo(stored));
  useEffect(() => {
    if (stored.type) changeType();
  }, [stored.type]);

  // Names that nobody can type any more are the stored ones, whatever else has been changed.
  const areLocked = areNamesLocked(idVerification);
  const { firstName, lastName } = stored;
  const followNames = useEffectEvent(() => {
    form.setValue('firstName', firstName);
    form.setValue('lastName', lastName);
    setSaved({ firstName, lastName });
  });
  useEffect(() => {
    if (areLocked && !isSaving) followNames();
  }, [areLocked, isSaving, firstName, lastName]);

  const validateBeforeSave = () => form.trigger(getNamesToValidate(names, idVerification));
  /** Saves without checking. Rejects when it fails; the user has been told. */
  const onSaveForm = async () => {
    trimTexts(form);
    const values = { ...form.getValues() };
    await save(values, names);
    setSaved(values);
  };

  const isDone = idVerification.identityVerified && stored.type === UserTypeEnum.Individual;
  return {
    form,
    fields: getDetailFields(names, idVerification),
    idVerification,
    loading: isSaving,
    hiddenSubmitButton: isDone || idVerification.isUserIdVerifiedByPaymentProvider,
    validateBeforeSave,
    onSaveForm,
    onSubmit: async () => {
      if (await validateBeforeSave()) await onSaveForm().catch(() => {});
    },
  };
};
