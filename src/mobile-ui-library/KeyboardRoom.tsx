import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';

/** Shrinks a whole window for the keyboard, which edge-to-edge Android no longer does. One a window. */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" className="flex-1">
    {children}
  </KeyboardAvoidingView>
);
