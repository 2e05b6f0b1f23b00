import { Badge, inTheFlow } from '@/mobile-ui-library/Badge';
import { t } from '@/translations/i18n';

export const LastUsedBadge = () => (
  <Badge
    status={t('login:lastUsed')}
    bgColor="color-brand"
    color="color-surface-primary"
    containerStyle={inTheFlow}
  />
);
