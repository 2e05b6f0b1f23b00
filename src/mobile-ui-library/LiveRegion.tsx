import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Has its content read out when that comes or changes. It stays while empty: a region that is new says nothing. */
export const LiveRegion = ({ children }: { children?: ReactNode }) => (
  <View collapsable={false} accessibilityLiveRegion="polite">
    {children}
  </View>
);
