/*
 * Renders one text field for each requested account field, in the given order, and wires them into
 * a chain: submitting one focuses the next, and the last closes the keyboard. Values go to the
 * caller's form through a wrapper that first replaces typographic apostrophes in names. The caller
 * owns the form, its errors and the choice of fields.
 */
import { type ComponentProps, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import type { FieldError, FormContract } from '@/mobile-ui-library/form/FormContract';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { plainApostrophes } from '@/shared-common/validation/plainApostrophes';
import { t } from '@/translations/i18n';
import type { AccountField } from './accountFieldsOf';

type TextFieldProps = ComponentProps<typeof TextField>;

/**
 * Keyboard and autofill hints; a field that isn't listed keeps the defaults of the text field.
 */
const looks: Partial<Record<AccountField, Partial<TextFieldProps>>> = {
  firstName: { autoCapitalize: 'words', textContentType: 'givenName', autoComplete: 'given-name' },
  lastName: { autoCapitalize: 'words', textContentType: 'familyName', autoComplete: 'family-name' },
};

/** These take letters alone, and the apostrophe that phones type is none to the rules. */
const namesInLetters: readonly string[] = ['firstName', 'lastName', 'profileName'];

type Props = Pick<TextFieldProps, 'validateOnBlur' | 'validateOnChange' | 'clearErrors'> & {
  form: Omit<FormContract, 'name' | 'error'>;
  fields: readonly AccountField[];
  errors: Partial<Record<AccountField, FieldError>>;
  /** Fields that are marked as such. */
  required?: readonly AccountField[];
};

/** Names and numbers of a new account. The keyboard leads from one to the next. */
export const AccountFields = ({ form, fields, errors, required = [], ...validation }: Props) => {
  const inputs = useRef(new Map<AccountField, TextInput | null>());
  // Passed after the form's own props below, so that it takes the place of the form's setValue.
  const setValue: FormContract['setValue'] = (name, value, options) =>
    form.setValue(name, namesInLetters.includes(name) ? plainApostrophes(String(value)) : value, options);

  return fields.map((name, index) => {
    // With firstName and lastName, the first gets lastName and a "next" key; the last gets
    // undefined and a "done" key.
    const next = fields[index + 1];
    return (
      <TextField
        key={name}
        {...validation}
        {...looks[name]}
        {...form}
        ref={(input) => {
          // An unmounted input leaves null here, which the optional call on submit skips.
          inputs.current.set(name, input);
        }}
        setValue={setValue}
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
