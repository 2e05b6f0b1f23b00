import type { ComponentPropsWithRef } from 'react';
import { Platform, ScrollView } from 'react-native';

/** Holds a page with fields: a press on a button counts at once, and the finger that moves the page puts the keyboard away. */
export const FormScrollView = (props: ComponentPropsWithRef<typeof ScrollView>) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    // In a browser every scrolling would end the typing, also that which brings the field into sight.
    keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
    {...props}
  />
);
