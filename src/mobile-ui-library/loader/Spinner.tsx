import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useResolveClassNames } from 'uniwind';

type Props = Pick<ActivityIndicatorProps, 'className' | 'size' | 'testID'> & {
  /** An "accent-" class, or a "text-" class of the same colour. */
  colorClassName?: string;
};

export const Spinner = ({ colorClassName = 'accent-content-primary', ...props }: Props) => {
  const isText = colorClassName.startsWith('text-');
  const { color } = useResolveClassNames(isText ? colorClassName : '');
  return isText ? (
    <ActivityIndicator {...props} color={color} />
  ) : (
    <ActivityIndicator {...props} colorClassName={colorClassName} />
  );
};
