import type { StyleProp, ViewStyle } from 'react-native';
import { Badge, inTheFlow } from '@/mobile-ui-library/Badge';
import { t } from '@/translations/i18n';

export const LastUsedBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Badge
    status={t('login:lastUsed')}
    bgColor="color-brand"
    color="color-surface-primary"
    containerStyle={[inTheFlow, style]}
  />
);
