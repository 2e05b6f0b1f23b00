import { useFocusEffect } from '@react-navigation/native';
import { type ComponentRef, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

type HostView = ComponentRef<typeof View>;

/** Scrolls a page to one of its parts when that is laid out, once for each time the page comes up. */
export const useScrollToComponent = ({ isScrollEnabled }: { isScrollEnabled: boolean }) => {
  const scrollViewRef = useRef<ScrollView>(null);
  const componentToScrollToRef = useRef<HostView>(null);
  const hasScrolled = useRef(false);

  useFocusEffect(() => {
    hasScrolled.current = false;
  });

  const handleComponentLayout = () => {
    if (hasScrolled.current || !isScrollEnabled) return;
    hasScrolled.current = true;
    const page = scrollViewRef.current;
    if (!page) return;
    componentToScrollToRef.current?.measureLayout(
      page as unknown as HostView, // that is what the ref holds, though its type doesn't say so
      (_left, top) => page.scrollTo({ y: top, animated: true }),
      () => console.warn('Failed to measure layout for error element'),
    );
  };
  return { handleComponentLayout, scrollViewRef, componentToScrollToRef };
};
