import { type ComponentProps, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import type { FieldError, FormContract } from '@/mobile-ui-library/form/FormContract';
import { PersonNameField } from '@/mobile-ui-library/form/PersonNameField';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { t } from '@/translations/i18n';
import type { AccountField } from './accountFieldsOf';

const personNames: readonly AccountField[] = ['firstName', 'lastName'];

type Props = Pick<ComponentProps<typeof TextField>, 'validateOnBlur' | 'validateOnChange'> & {
  form: Omit<FormContract, 'name' | 'error'>;
  fields: readonly AccountField[];
  errors: Partial<Record<AccountField, FieldError>>;
  /** Fields that are marked as such. */
  required?: readonly AccountField[];
};

/** Names and numbers of a new account. The keyboard leads from one to the next. */
export const AccountFields = ({ form, fields, errors, required = [], ...validation }: Props) => {
  const inputs = useRef(new Map<AccountField, TextInput | null>());
  return fields.map((name, index) => {
    const next = fields[index + 1];
    const Field = personNames.includes(name) ? PersonNameField : TextField;
    return (
      <Field
        key={name}
        {...validation}
        {...form}
        ref={(input) => {
          inputs.current.set(name, input);
        }}
        name={name}
        testID={`account-details-${name}`}
        placeholder={t(`signup:${name}`)}
        error={errors[name]}
        description={required.includes(name) ? t('signup:required') : undefined}
        returnKeyType={next ? 'next' : 'done'}
        onSubmit={() => {
          if (next) inputs.current.get(next)?.focus();
          else Keyboard.dismiss();
        }}
      />
    );
  });
};
