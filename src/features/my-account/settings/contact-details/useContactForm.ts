import { useIsFocused } from '@react-navigation/native';
import { equal } from '@wry/equality';
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm } from '@/mobile-ui-library/form/useForm';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { ContactDetailsInputSchemaWithRequiredPostalCode } from '@/shared-common/validation/ContactDetailsInputSchema';
import { validationResolverFactory } from '@/shared-common/validation/validationResolverFactory';
import { marketplace } from '@/sites';
import { type ContactValues, mapLocationValues, toContactValues, toPhoneValues } from './contactValues';

const resolver = validationResolverFactory<ContactValues>(ContactDetailsInputSchemaWithRequiredPostalCode);
const siteCode = marketplace.phoneNumberCountryCodes[0]?.code;
const shownNumberParts = ['countryCode', 'number', 'extension'] as const;

/** Follows the address and the number of the stored record, which also change elsewhere, unless they are being edited. */
export const useContactForm = (saved: MinimalUserFragment['contactDetails']) => {
  const [defaultValues] = useState(() => toContactValues(saved, siteCode));
  const form = useForm<ContactValues>({ resolver, mode: 'onBlur', defaultValues });
  const { getValues, register, resetField } = form;

  const storedLocation = saved?.locationV3;
  const isFocused = useIsFocused();
  const syncFormWithUserData = useEffectEvent(() => {
    const location = mapLocationValues(storedLocation);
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

  return {
    ...form,
    emptySecondaryNumber: () => {
      const none = toPhoneValues(null, siteCode);
      for (const part of shownNumberParts)
        resetField(`secondaryPhoneNumber.${part}`, { defaultValue: none[part] });
    },
  };
};
