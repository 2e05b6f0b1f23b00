import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextH3PalmMedium } from '@/mobile-ui-library/text/TextH3PalmMedium';
import { joinClasses } from '@/mobile-ui-library/theme/joinClasses';

type Props = Pick<NativeStackHeaderProps, 'options'> & {
  /** No line below: the screen's own colour sets it apart, or nothing shall. */
  isBare?: boolean;
};

/** A header with a title between what the screen's options put to its sides. */
export const TitleHeader = ({ options, isBare = false }: Props) => {
  const { top } = useSafeAreaInsets();
  const { title, headerLeft, headerRight } = options;
  // Equal sides keep a title in the middle; without one, a long button needs the room.
  const side = title ? 'min-w-[64px]' : '';
  return (
    <View
      className={joinClasses('bg-surface-primary pb-100', !isBare && 'border-b border-border-secondary')}
      style={{ paddingTop: top }}
    >
      <View className="h-[44px] flex-row items-center gap-200 px-250">
        <View className={joinClasses('items-start', side)}>{headerLeft?.({})}</View>
        {title ? (
          <TextH3PalmMedium role="heading" numberOfLines={1} className="flex-1 text-center">
            {title}
          </TextH3PalmMedium>
        ) : (
          <View className="flex-1" />
        )}
        <View className={joinClasses('items-end', side)}>{headerRight?.({})}</View>
      </View>
    </View>
  );
};
