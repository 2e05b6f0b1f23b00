import { type ComponentProps, useId } from 'react';
import { View } from 'react-native';
import { t } from '@/translations/i18n';
import { PasswordValidationHint } from '../PasswordValidationHint';
import { TextField } from './TextField';

/** A password that is being chosen. The rules below it take the place of an error's text. */
export const NewPasswordField = (props: ComponentProps<typeof TextField>) => {
  const ruleId = useId();
  return (
    <View>
      <TextField
        secureTextEntry
        validateOnChange
        textContentType="newPassword"
        autoComplete="new-password"
        {...props}
        hideErrorMessage
        aria-describedby={ruleId}
        accessibilityHint={t('validation:field.passwordHint')}
      />
      <PasswordValidationHint id={ruleId} error={props.error} />
    </View>
  );
};
