import type { StyleProp, ViewStyle } from 'react-native';
import { Badge } from '@/mobile-ui-library/Badge';
import { t } from '@/translations/i18n';

const inTheFlow = { position: 'relative', left: 0, bottom: 0 } as const;

export const LastUsedBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Badge
    status={t('login:lastUsed')}
    bgColor="color-brand"
    color="color-surface-primary"
    containerStyle={[inTheFlow, style]}
  />
);
