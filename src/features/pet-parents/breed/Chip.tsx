/*
 * Draws one choice as a pill that screen readers announce as a radio button. It holds no state:
 * the caller says whether it is chosen, and a press only calls onPress, which Pressable holds back
 * while disabled is set.
 */
import { Pressable } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';

type Props = { label: string; isActive: boolean; disabled: boolean; onPress: () => void };

export const Chip = ({ label, isActive, disabled, onPress }: Props) => (
  <Pressable
    role="radio"
    aria-checked={isActive}
    disabled={disabled}
    className={`h-[40px] min-w-[96px] items-center justify-center rounded-full px-300 ${
      isActive
        ? 'border-2 border-border-success bg-success-light'
        : 'border border-border-secondary bg-surface-primary'
    } ${disabled ? 'opacity-40' : ''}`}
    onPress={onPress}
  >
    <TextH6SemiBold className={isActive ? 'text-content-primary' : 'text-content-secondary'}>
      {label}
    </TextH6SemiBold>
  </Pressable>
);
