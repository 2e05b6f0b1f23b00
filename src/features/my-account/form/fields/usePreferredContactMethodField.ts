import type { FormContract } from '@/mobile-ui-library/form/FormContract';
import { useRegisterFormField } from '@/mobile-ui-library/form/useRegisterFormField';
import {
  type ContactChoice,
  transformInnerFormToValue,
  transformValueToInnerForm,
} from './preferredContactMethod';

type Options = Pick<FormContract, 'name' | 'register' | 'watch' | 'setValue'>;

/** How people may reach a number: two boxes over one value. The last ticked box stays ticked. */
export const usePreferredContactMethodField = ({ name, register, watch, setValue }: Options) => {
  useRegisterFormField({ name, register });
  const choice = transformValueToInnerForm(watch(name));
  return {
    choice,
    onChange: (method: keyof ContactChoice, isTicked: boolean) => {
      const value = transformInnerFormToValue({ ...choice, [method]: isTicked });
      if (value) setValue(name, value, { shouldDirty: true, shouldValidate: true });
    },
  };
};
