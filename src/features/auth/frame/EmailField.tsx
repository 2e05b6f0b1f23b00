import type { ComponentProps } from 'react';
import { TextField } from '@/mobile-ui-library/form/TextField';
import { t } from '@/translations/i18n';

type Props = Omit<ComponentProps<typeof TextField>, 'name'>;

export const EmailField = (props: Props) => (
  <TextField
    name="email"
    testID="email-input"
    placeholder={t('login:email')}
    isClearable
    keyboardType="email-address"
    textContentType="emailAddress"
    autoComplete="email"
    {...props}
  />
);
