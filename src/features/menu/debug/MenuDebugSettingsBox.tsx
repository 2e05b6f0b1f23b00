import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { TextH5SemiBold } from '@/mobile-ui-library/text/TextH5SemiBold';

/** A section that a tap on its title opens and closes. What it holds keeps its state while closed. */
export const MenuDebugSettingsBox = ({ headerText, children }: PropsWithChildren<{ headerText: string }>) => {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View className="mb-[20px] min-h-[55px] border-y border-border-secondary">
      <TouchableOpacity
        role="button"
        aria-expanded={isOpen}
        className="h-[54px] flex-row items-center justify-between"
        onPress={() => setIsOpen(!isOpen)}
      >
        <TextH5SemiBold>{headerText}</TextH5SemiBold>
        <BaseIcon name="ArrowDown" />
      </TouchableOpacity>
      <View className={isOpen ? 'gap-300 pb-300' : 'hidden'}>{children}</View>
    </View>
  );
};
