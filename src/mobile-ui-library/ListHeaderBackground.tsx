import { View } from 'react-native';

/** Far enough for any pull beyond the list's start. */
const ABOVE = 500;

/** The grey band behind a list's header, which also fills what a pull uncovers above it. */
export const ListHeaderBackground = ({ height = 16 }: { height?: number }) => (
  <View collapsable={false} className="z-[-1]" style={{ height }}>
    <View className="absolute inset-x-0 bg-grey-100" style={{ top: -ABOVE, height: ABOVE + height }} />
  </View>
);
