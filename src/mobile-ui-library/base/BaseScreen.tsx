import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '../theme/theme';

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The edges to keep clear of notch and system bars. None by default. */
  edges?: readonly Edge[];
  /** Tells the room that is left for the content. */
  onLayout?: ViewProps['onLayout'];
};

export const BaseScreen = ({ children, style, containerStyle, edges = [], onLayout }: Props) => (
  <SafeAreaView
    edges={edges}
    style={[{ flex: 1, backgroundColor: colors['color-surface-background'] }, containerStyle]}
  >
    <View className="flex-1" style={style} onLayout={onLayout}>
      {children}
    </View>
  </SafeAreaView>
);
