import type { ComponentProps } from 'react';
import { plainApostrophes } from '@/shared-common/validation/plainApostrophes';
import { t } from '@/translations/i18n';
import { TextField } from './TextField';

const first = {
  placeholder: 'signup:firstName',
  textContentType: 'givenName',
  autoComplete: 'given-name',
} as const;
const last = {
  placeholder: 'signup:lastName',
  textContentType: 'familyName',
  autoComplete: 'family-name',
} as const;

/** A person's first name, or the last one where the field's name ends so. Its rule is `requiredPersonName`. */
export const PersonNameField = ({ setValue, ...props }: ComponentProps<typeof TextField>) => {
  const { placeholder, ...look } = props.name.endsWith('lastName') ? last : first;
  return (
    <TextField
      {...look}
      placeholder={t(placeholder)}
      autoCapitalize="words"
      {...props}
      // The apostrophe that phones type is none to the rules.
      setValue={(name, value, options) => setValue(name, plainApostrophes(String(value)), options)}
    />
  );
};
