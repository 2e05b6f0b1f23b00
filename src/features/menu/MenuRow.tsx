import type { ReactNode } from 'react';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';

type Props = { children: ReactNode; onPress: () => void };

export const MenuRow = ({ children, onPress }: Props) => (
  <TouchableOpacity role="link" className="min-h-[48px] flex-row items-center gap-200" onPress={onPress}>
    {children}
  </TouchableOpacity>
);
