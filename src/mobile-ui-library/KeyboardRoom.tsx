import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Platform } from 'react-native';

/**
 * Whether there is a keyboard to make room for. Without this the view keeps the height of the system's bars free
 * after the keyboard has gone, until React Native's fix #55855 is released.
 */
const useKeyboardOpen = () => {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsOpen(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isOpen;
};

/** Shrinks a whole window for the keyboard, which edge-to-edge Android no longer does. One a window. */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => {
  const isOpen = useKeyboardOpen();
  return (
    <KeyboardAvoidingView behavior="padding" enabled={isOpen || Platform.OS === 'ios'} className="flex-1">
      {children}
    </KeyboardAvoidingView>
  );
};
