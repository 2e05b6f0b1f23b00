import { useEffect, useEffectEvent, useState } from 'react';
import type { FieldError, FormContract } from '@/mobile-ui-library/form/FormContract';
import { useRegisterFormField } from '@/mobile-ui-library/form/useRegisterFormField';
import type { PreferredContactMethod } from '@/shared-common/schema.generated';
import {
  type ContactChoice,
  PreferredContactMethodSchema,
  transformInnerFormToValue,
  transformValueToInnerForm,
} from './preferredContactMethod';

type Options = Pick<FormContract, 'name' | 'register' | 'watch' | 'setValue'> & {
  /** Written where nothing is chosen yet. */
  defaultValue?: PreferredContactMethod;
  /** Without a number there nothing has to be chosen. */
  phoneNumberFieldName?: string;
};

const findError = (choice: ContactChoice): FieldError | undefined => {
  try {
    PreferredContactMethodSchema.validateSync(choice);
    return undefined;
  } catch (error) {
    return { message: Object(error).message };
  }
};

/** How people may reach a number: two boxes over one value. The last ticked box stays ticked, and the error says why. */
export const usePreferredContactMethodField = ({
  name,
  register,
  watch,
  setValue,
  defaultValue,
  phoneNumberFieldName,
}: Options) => {
  useRegisterFormField({ name, register });
  const [error, setError] = useState<FieldError>();
  const choice = transformValueToInnerForm(watch(name), defaultValue);
  const isNeeded = !phoneNumberFieldName || Boolean(watch(phoneNumberFieldName));

  const writeDefault = useEffectEvent(() => {
    if (defaultValue && !watch(name)) setValue(name, defaultValue);
  });
  useEffect(() => writeDefault(), []);

  return {
    choice,
    error: isNeeded ? error : undefined,
    onChange: (method: keyof ContactChoice, isTicked: boolean) => {
      const wanted = { ...choice, [method]: isTicked };
      setError(findError(wanted));
      const value = transformInnerFormToValue(wanted);
      if (value) setValue(name, value, { shouldDirty: true, shouldValidate: true });
    },
  };
};
