import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { joinClasses } from '@/mobile-ui-library/theme/joinClasses';

type Props = Pick<PressableProps, 'onLayout'> & {
  label: string;
  isSelected?: boolean;
  /** Looks selected, for a chip that leads somewhere and is none of the choices. */
  isFilled?: boolean;
  icon?: ReactNode;
  onPress: () => void;
};

export const Chip = ({ label, isSelected = false, isFilled = isSelected, icon, ...props }: Props) => (
  <TouchableOpacity
    role="button"
    aria-selected={isSelected}
    className={joinClasses(
      'h-[40px] flex-row items-center gap-200 rounded-[20px] border border-grey-300 bg-white px-300',
      isFilled && 'border-green-500 bg-green-500',
    )}
    {...props}
  >
    {icon}
    <TextH6SemiBold className={isFilled ? 'text-content-invert' : undefined}>{label}</TextH6SemiBold>
  </TouchableOpacity>
);
