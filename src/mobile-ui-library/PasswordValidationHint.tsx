import { View } from 'react-native';
import { t } from '@/translations/i18n';
import type { FieldError } from './form/FormContract';
import { BaseIcon } from './icon/BaseIcon';
import { TextPCaption } from './text/TextPCaption';
import { colors } from './theme/theme';

/** The rules of a new password, in red while it breaks one. */
export const PasswordValidationHint = ({ id, error }: { id?: string; error?: FieldError }) => (
  <View id={id} className="flex-row items-center gap-200 px-300 py-100">
    <BaseIcon
      name={error ? 'NotVerified' : 'Tooltip'}
      style={{ fontSize: 16, color: error ? colors['color-error-dark'] : colors['color-content-secondary'] }}
    />
    <TextPCaption className={`shrink ${error ? 'text-error-dark' : 'text-content-secondary'}`}>
      {t('validation:field.passwordHint')}
    </TextPCaption>
  </View>
);
