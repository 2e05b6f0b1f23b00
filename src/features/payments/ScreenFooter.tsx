import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { joinClasses } from '@/mobile-ui-library/theme/joinClasses';

type Props = { children: ReactNode /** On a white screen there is no line above it. */; isBare?: boolean };

/** What stays at the thumb while the rest scrolls. */
export const ScreenFooter = ({ children, isBare = false }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      className={joinClasses(
        'gap-250 bg-surface-primary px-300 pt-250',
        !isBare && 'border-t border-border-secondary',
      )}
      style={{ paddingBottom: Math.max(bottom, 16) }}
    >
      {children}
    </View>
  );
};
