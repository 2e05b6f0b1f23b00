import type { ReactNode } from 'react';
import { View } from 'react-native';

/** What the marketplace says about the pets of a conversation. */
export const PetContextCard = ({ testID, children }: { testID: string; children: ReactNode }) => (
  <View
    testID={testID}
    className="mx-300 my-200 gap-200 rounded-[8px] border border-border-info bg-surface-primary p-300"
  >
    {children}
  </View>
);
