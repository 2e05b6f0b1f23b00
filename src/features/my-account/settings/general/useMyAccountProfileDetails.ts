import { useEffect, useEffectEvent } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { UserTypeEnum } from '@/shared-common/schema.generated';
import { UserGeneralInformationsSchema } from '@/shared-common/validation/UserGeneralInformationsSchema';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { trimTexts } from '../../form/trimTexts';
import { useFormWithSavedValues } from '../../form/useFormWithSavedValues';
import {
  type DetailsValues,
  getDetailFields,
  getDetailNames,
  getNamesToValidate,
  toDetailsValues,
} from './detailsFields';
import { toDetailsInput } from './detailsInput';
import { useIdVerificationRecord } from './useIdVerificationRecord';

export const detailsResolver = validationResolverFactory<DetailsValues>(UserGeneralInformationsSchema());

/** The names under which the user acts. */
export const useMyAccountProfileDetails = (user: MinimalUserFragment) => {
  const notification = useNotification();
  const { updateUser, updateUserLoading } = useUser({
    update: {
      onError: notification.graphqlErrorNotification,
      onCompleted: () => notification.successNotification('myAccount:profile.userDetailsHasBeenUpdated'),
    },
  });
  const idVerification = useIdVerificationRecord(user);
  const stored = toDetailsValues(user);
  const { form, setSaved, resetTo } = useFormWithSavedValues<DetailsValues>({
    resolver: detailsResolver,
    defaultValues: stored,
    stored,
    isSaving: updateUserLoading,
  });
  const names = getDetailNames(form.watch('type'));

  const changeType = useEffectEvent(() => resetTo(stored));
  useEffect(() => {
    if (stored.type) changeType();
  }, [stored.type]);

  const validateBeforeSave = () => form.trigger(getNamesToValidate(names, idVerification));
  /** Saves without checking. Rejects when it fails; the user has been told. */
  const onSaveForm = async () => {
    trimTexts(form);
    const values = { ...form.getValues() };
    const generalInformations = toDetailsInput(values, names, user, idVerification);
    await updateUser({ variables: { input: { generalInformations } } });
    setSaved(values);
  };

  const isDone = idVerification.identityVerified && stored.type === UserTypeEnum.Individual;
  return {
    form,
    fields: getDetailFields(names, idVerification),
    idVerification,
    loading: updateUserLoading,
    hiddenSubmitButton: isDone || idVerification.isUserIdVerifiedByPaymentProvider,
    validateBeforeSave,
    onSaveForm,
    onSubmit: async () => {
      if (await validateBeforeSave()) await onSaveForm().catch(() => {});
    },
  };
};
