import { useState } from 'react';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { marketplace } from '@/sites';
import { hasIncorrectLocation } from '../../form/locationErrors';
import { trimTexts } from '../../form/trimTexts';
import { useUpdatePhoneNumberMutation } from '../../myAccount.generated';
import { isMarketerBreederAccount } from './accountKinds';
import { getFields } from './contactFields';
import { toContactInput, toPhoneNumberInput } from './contactValues';
import { useContactForm } from './useContactForm';
import { useDeleteSecondaryNumber } from './useDeleteSecondaryNumber';

/** How buyers and the operator reach the user. */
export const useMyAccountProfileContactDetails = (user: MinimalUserFragment) => {
  const notification = useNotification();
  const { updateUser, updateUserLoading, setEmail } = useUser();
  const [updatePhoneNumber] = useUpdatePhoneNumberMutation();
  const [isSecondaryRevealed, setIsSecondaryRevealed] = useState(false);
  const saved = user.contactDetails;
  const form = useContactForm(saved);
  const { getValues, setValue, setError, reset, resetField, trigger } = form;
  const fields = getFields({ marketplace, user, isSecondaryRevealed });

  const { handleDeletePhoneNumber } = useDeleteSecondaryNumber({
    user,
    validate: () => trigger(),
    onDeleted: form.emptySecondaryNumber,
  });

  const save = async () => {
    trimTexts(form);
    // None is taken away by emptying its field: the stored one comes back.
    if (!getValues('email')) setValue('email', saved?.email ?? '');
    const isNumberEmptied = !getValues('phoneNumber.number');
    if (isNumberEmptied) setValue('phoneNumber.number', saved?.phoneNumber?.number ?? '');
    // As the form knows it: the held record keeps a deleted one for as long as no new token pair comes.
    if (!getValues('secondaryPhoneNumber.number')) resetField('secondaryPhoneNumber.number');
    const { phoneNumber, secondaryPhoneNumber, ...others } = getValues();
    // Copies: the form changes its own groups in place while the requests run.
    const values = {
      ...others,
      phoneNumber: { ...phoneNumber },
      secondaryPhoneNumber: { ...secondaryPhoneNumber },
    };
    if (isMarketerBreederAccount(user) && !isNumberEmptied) {
      const input = { phoneNumber: toPhoneNumberInput(values.phoneNumber) };
      await updatePhoneNumber({ variables: { input } });
    }
    const { data } = await updateUser({
      variables: { input: { contactDetails: toContactInput(values, saved) } },
    });
    if (data?.updateUser?.emailChanged) {
      setEmail(values.email);
      notification.successNotification('myAccount:profile.userEmailChangeConfirm');
    } else notification.successNotification('myAccount:profile.userContactDetailsHasBeenUpdated');
    reset(values, { keepValues: true });
  };

  const onSubmit = () =>
    save().catch((error) => {
      if (hasIncorrectLocation(error))
        setError('location', { type: 'incorrectLocation', message: 'validation:field.incorrectLocation' });
      else notification.graphqlErrorNotification(error);
      throw error;
    });

  return {
    form,
    fields,
    loading: updateUserLoading,
    handleDeletePhoneNumber,
    revealSecondaryNumber: () => setIsSecondaryRevealed(true),
    /** Saves without checking. Rejects when something isn't saved; the user has been told. */
    onSubmit,
    handleSubmit: async () => {
      if (await trigger()) await onSubmit().catch(() => {});
    },
  };
};
