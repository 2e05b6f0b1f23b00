import { BaseLink } from '@/mobile-ui-library/base/BaseLink';
import { t } from '@/translations/i18n';

export const BackButton = ({ onPress }: { onPress: () => void }) => (
  <BaseLink className="self-center text-center" text={t('common:goBack')} onPress={onPress} />
);
