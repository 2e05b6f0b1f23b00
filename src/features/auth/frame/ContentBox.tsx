import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

export const ContentBox = ({ children, style }: Props) => (
  <View
    className="w-full items-center gap-400 rounded-[8px] border border-border-secondary px-300 py-400"
    style={style}
  >
    {children}
  </View>
);
