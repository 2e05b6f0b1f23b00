import { useIsFocused } from '@react-navigation/native';
import { equal } from '@wry/equality';
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { useUser } from '@/services/user/useUser';
import { ContactDetailsInputSchemaWithRequiredPostalCode } from '@/shared-common/validation/ContactDetailsInputSchema';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { marketplace } from '@/sites';
import { hasIncorrectLocation } from '../../form/locationErrors';
import { trimTexts } from '../../form/trimTexts';
import { useUpdatePhoneNumberMutation } from '../../myAccount.generated';
import { isMarketerBreederAccount } from './accountKinds';
import { getFields } from './contactFields';
import {
  type ContactValues,
  mapLocationValues,
  toContactInput,
  toContactValues,
  toPhoneNumberInput,
  toPhoneValues,
} from './contactValues';
import { useDeleteSecondaryNumber } from './useDeleteSecondaryNumber';

const resolver = validationResolverFactory<ContactValues>(ContactDetailsInputSchemaWithRequiredPostalCode);
const siteCode = marketplace.phoneNumberCountryCodes[0]?.code;
const shownNumberParts = ['countryCode', 'number', 'extension'] as const;

/** How buyers and the operator reach the user. */
export const useMyAccountProfileContactDetails = (user: MinimalUserFragment) => {
  const notification = useNotification();
  const { updateUser, updateUserLoading, setEmail } = useUser();
  const [updatePhoneNumber] = useUpdatePhoneNumberMutation();
  const [isSecondaryRevealed, setIsSecondaryRevealed] = useState(false);
  const saved = user.contactDetails;
  const [defaultValues] = useState(() => toContactValues(saved, siteCode));
  const form = useForm<ContactValues>({ resolver, mode: 'onBlur', defaultValues });
  const { getValues, setValue, setError, reset, register, resetField, trigger } = form;
  const fields = getFields({ marketplace, user, isSecondaryRevealed });

  const storedLocation = saved?.locationV3;
  const isFocused = useIsFocused();
  const syncFormWithUserData = useEffectEvent(() => {
    const location = mapLocationValues(storedLocation);
    // An address that was chosen but not yet saved stays.
    if (!location || form.getFieldState('location').isDirty || equal(location, getValues('location'))) return;
    register('location');
    resetField('location', { defaultValue: location });
  });
  useEffect(() => {
    if (isFocused) syncFormWithUserData();
  }, [isFocused, storedLocation]);

  const storedNumber = saved?.phoneNumber;
  const { countryCode, number, extension } = toPhoneValues(storedNumber, siteCode);
  const followNumber = useEffectEvent(() => {
    const stored = { countryCode, number, extension };
    for (const part of shownNumberParts) {
      register(`phoneNumber.${part}`);
      // A record that comes anew takes nothing away that was typed.
      if (!form.getFieldState(`phoneNumber.${part}`).isDirty)
        resetField(`phoneNumber.${part}`, { defaultValue: stored[part] });
    }
  });
  useEffect(() => followNumber(), [countryCode, number, extension]);

  const { handleDeletePhoneNumber } = useDeleteSecondaryNumber({
    user,
    validate: () => trigger(),
    onDeleted: () => {
      const none = toPhoneValues(null, siteCode);
      for (const part of shownNumberParts)
        resetField(`secondaryPhoneNumber.${part}`, { defaultValue: none[part] });
    },
  });

  const save = async () => {
    trimTexts(form);
    // None is taken away by emptying its field: the stored one comes back.
    if (!getValues('email')) setValue('email', saved?.email ?? '');
    const isNumberEmptied = !getValues('phoneNumber.number');
    if (isNumberEmptied) setValue('phoneNumber.number', number);
    if (!getValues('secondaryPhoneNumber.number'))
      setValue('secondaryPhoneNumber.number', saved?.secondaryPhoneNumber?.number ?? '');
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
