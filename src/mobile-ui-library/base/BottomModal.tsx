import type { ComponentProps } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BaseModal } from './BaseModal';

const atTheBottom = { justifyContent: 'flex-end', paddingHorizontal: 0 } as const;

/** A dialog that rises from the lower edge of the screen. */
export const BottomModal = (props: Omit<ComponentProps<typeof BaseModal>, 'mainContainer' | 'style'>) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <BaseModal
      {...props}
      mainContainer={atTheBottom}
      style={{
        borderTopLeftRadius: 16,
        borderTopRightRadius: 16,
        borderBottomLeftRadius: 0,
        borderBottomRightRadius: 0,
        paddingBottom: Math.max(bottom, 20),
      }}
    />
  );
};
