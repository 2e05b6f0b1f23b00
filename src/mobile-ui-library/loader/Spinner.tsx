import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { t } from '@/translations/i18n';
import { colorOfClass } from '../theme/theme';

type Props = Pick<ActivityIndicatorProps, 'className' | 'size' | 'testID'> & {
  /** An "accent-" class, or a "text-" class of the same colour. */
  colorClassName?: string;
};

export const Spinner = ({ colorClassName = 'accent-content-primary', ...props }: Props) => (
  // biome-ignore lint/correctness/noRestrictedElements: here it gets its name
  <ActivityIndicator
    // Android's takes no "aria-label".
    accessibilityLabel={t('common:loading')}
    {...props}
    color={colorOfClass(colorClassName)}
  />
);
