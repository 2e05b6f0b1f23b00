import type { ComponentProps } from 'react';
import { t } from '@/translations/i18n';
import { TextField } from './TextField';

type Props = Omit<ComponentProps<typeof TextField>, 'name'> & { name?: string };

/** An e-mail address. Its rules are `requiredEmail` or `optionalEmail`. */
export const EmailField = ({ setValue, ...props }: Props) => (
  <TextField
    name="email"
    testID="email-input"
    placeholder={t('login:email')}
    isClearable
    keyboardType="email-address"
    textContentType="emailAddress"
    autoComplete="email"
    {...props}
    // Keyboards put a space behind an address that they complete.
    setValue={(name, value, options) => setValue(name, String(value).replace(/\s/g, ''), options)}
  />
);
