/*
 * Gives a filter its rounded box, margins and padding, so that the children need to bring only
 * their own content.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle>; testID?: string };

/** The white box of one filter. */
export const FilterRow = ({ children, style, testID }: Props) => (
  <View
    testID={testID}
    className="mx-300 mb-200 justify-center rounded-[8px] bg-surface-primary px-300 py-250"
    style={style}
  >
    {children}
  </View>
);
