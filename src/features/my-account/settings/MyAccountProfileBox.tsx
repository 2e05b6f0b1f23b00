import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { colors } from '@/mobile-ui-library/theme/theme';

type Props = {
  headerText: string;
  expanded?: boolean;
  /** Somebody has opened it, and what it holds has its place. */
  onOpen?: () => void;
  children: ReactNode;
};

/** A section that folds away under its title. What was typed in it stays. */
export const MyAccountProfileBox = ({ headerText, expanded = true, onOpen, children }: Props) => {
  const [isOpen, setIsOpen] = useState(expanded);
  const isOpening = useRef(false);
  return (
    <View className="border-border-secondary border-b px-300">
      <TouchableOpacity
        role="button"
        aria-expanded={isOpen}
        className="min-h-[56px] flex-row items-center justify-between gap-200 py-250"
        onPress={() => {
          isOpening.current = !isOpen;
          setIsOpen(!isOpen);
        }}
      >
        <TextH3PalmMedium className="shrink">{headerText}</TextH3PalmMedium>
        <BaseIcon
          name={isOpen ? 'ArrowUp' : 'ArrowDown'}
          style={{ fontSize: 16, color: colors['color-content-secondary'] }}
        />
      </TouchableOpacity>
      <View
        className={isOpen ? 'pb-300' : 'hidden'}
        onLayout={() => {
          if (isOpening.current) onOpen?.();
          isOpening.current = false;
        }}
      >
        {children}
      </View>
    </View>
  );
};
