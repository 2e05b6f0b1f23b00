import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { colorOfClass } from '../theme/theme';

type Props = Pick<ActivityIndicatorProps, 'className' | 'size' | 'testID'> & {
  /** An "accent-" class, or a "text-" class of the same colour. */
  colorClassName?: string;
};

export const Spinner = ({ colorClassName = 'accent-content-primary', ...props }: Props) => (
  <ActivityIndicator {...props} color={colorOfClass(colorClassName)} />
);
