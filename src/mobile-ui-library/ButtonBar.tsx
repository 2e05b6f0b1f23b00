import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { joinClasses } from './theme/joinClasses';

type Props = {
  children: ReactNode;
  /** On a white screen there is no line above it. */
  isBare?: boolean;
  /** One below the other, with what is said about them. */
  isStacked?: boolean;
};

/** The buttons that stay put below a scrolling page. With the keyboard open they stand on it. */
export const ButtonBar = ({ children, isBare = false, isStacked = false }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      className={joinClasses(
        'bg-surface-primary px-300 pt-250',
        isStacked ? 'gap-250' : 'flex-row gap-200',
        !isBare && 'border-t border-border-secondary',
      )}
      style={{ paddingBottom: Math.max(bottom, 16) }}
    >
      {children}
    </View>
  );
};
