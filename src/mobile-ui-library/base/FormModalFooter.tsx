import { View } from 'react-native';
import { t } from '@/translations/i18n';
import { Button } from '../button/Button';

type Props = {
  submitText: string;
  loading?: boolean;
  disabled?: boolean;
  onCancel: () => void;
  onSubmit: () => void;
};

/** The way out and the way on, below a form in a dialog. */
export const FormModalFooter = ({ submitText, loading, disabled, onCancel, onSubmit }: Props) => (
  <View className="mt-300 flex-row gap-200 px-300">
    <Button variant="tertiary" size="large" className="flex-1" onPress={onCancel}>
      {t('common:cancel')}
    </Button>
    <Button size="large" className="flex-1" loading={loading} disabled={disabled} onPress={onSubmit}>
      {submitText}
    </Button>
  </View>
);
