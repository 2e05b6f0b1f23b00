import type { ReactNode } from 'react';
import { View } from 'react-native';
import { t } from '@/translations/i18n';
import { BaseIcon } from './icon/BaseIcon';
import { TouchableOpacity } from './TouchableOpacity';
import { TextH6SemiBold } from './text/TextH6SemiBold';
import { TextPStandard } from './text/TextPStandard';
import { floatingShadow } from './theme/floatingShadow';
import { spacing } from './theme/spacing';
import { colors } from './theme/theme';

export const NotificationBannerVariant = {
  Success: 'success',
  Warning: 'warning',
  Neutral: 'neutral',
  Info: 'info',
  Error: 'error',
} as const;
export type NotificationBannerVariant =
  (typeof NotificationBannerVariant)[keyof typeof NotificationBannerVariant];

const looks = {
  success: { background: 'color-success-light', icon: 'Checkmark', color: 'color-success-dark' },
  warning: { background: 'color-alert-light', icon: 'Tooltip', color: 'color-alert-dark' },
  neutral: { background: 'color-surface-primary', icon: 'Tips', color: 'color-content-secondary' },
  info: { background: 'color-info-light', icon: 'Tips', color: 'color-info-dark' },
  error: { background: 'color-error-light', icon: 'Warning', color: 'color-error-dark' },
} as const;

type Props = {
  variant: NotificationBannerVariant;
  title: string;
  message: string;
  onClose?: () => void;
  elevated?: boolean;
  /** Stands under the message. */
  suffix?: ReactNode;
};

/** A notice on a card of its own. */
export const NotificationBanner = ({ variant, title, message, onClose, elevated = false, suffix }: Props) => {
  const { background, icon, color } = looks[variant];
  return (
    <View
      className="flex-row gap-250 rounded-[8px] p-250 px-300"
      style={[{ backgroundColor: colors[background] }, elevated && floatingShadow]}
    >
      <BaseIcon name={icon} style={{ fontSize: 24, color: colors[color] }} />
      <View className="flex-1">
        <TextH6SemiBold>{title}</TextH6SemiBold>
        <TextPStandard>{message}</TextPStandard>
        {suffix ? <View className="mt-200">{suffix}</View> : null}
      </View>
      {onClose && (
        <TouchableOpacity
          role="button"
          aria-label={t('common:close')}
          hitSlop={spacing['spacing-200']}
          className="self-start"
          onPress={onClose}
        >
          <BaseIcon name="Close" style={{ fontSize: 16, color: colors['color-content-secondary'] }} />
        </TouchableOpacity>
      )}
    </View>
  );
};
