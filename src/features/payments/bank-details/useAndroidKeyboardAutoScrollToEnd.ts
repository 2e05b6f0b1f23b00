import { type RefObject, useEffect } from 'react';
import { Keyboard, type ScrollView } from 'react-native';

/** Brings the form's end, with its button, into sight above the keyboard. */
export const useAndroidKeyboardAutoScrollToEnd = (scrollViewRef: RefObject<ScrollView | null>) => {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const subscription = Keyboard.addListener('keyboardDidShow', () => {
      timer = setTimeout(() => scrollViewRef.current?.scrollToEnd({ animated: true }), 50);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [scrollViewRef]);
};
