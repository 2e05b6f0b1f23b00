import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';
import { useKeyboardOpen } from './useKeyboardOpen';

/** Shrinks a whole window for the keyboard, which edge-to-edge Android no longer does. One a window. */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => {
  // Without this the view keeps the height of the system's bars free after the keyboard has gone, until React Native's
  // fix #55855 is released.
  const isOpen = useKeyboardOpen();
  return (
    <KeyboardAvoidingView behavior="padding" enabled={isOpen || Platform.OS === 'ios'} className="flex-1">
      {children}
    </KeyboardAvoidingView>
  );
};
