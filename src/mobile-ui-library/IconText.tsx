import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BaseIcon } from './icon/BaseIcon';
import { joinClasses } from './theme/joinClasses';
import { type ColorName, colors } from './theme/theme';

type Props = {
  icon: string;
  iconSize?: number;
  color?: ColorName;
  className?: string;
  children?: ReactNode;
};

export const IconText = ({
  icon,
  iconSize = 16,
  color = 'color-content-secondary',
  className,
  children,
}: Props) => (
  <View className={joinClasses('flex-row items-center gap-200', className)}>
    <BaseIcon name={icon} style={{ fontSize: iconSize, color: colors[color] }} />
    {children}
  </View>
);
