import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has a phone read a text out, once for each time that it comes. Browsers do so by the role "alert". */
export const useAnnouncement = (text?: string | null) => {
  const navigation = use(NavigationContext);
  const announce = useEffectEvent((news: string) => {
    // A screen under the one in use keeps to itself what it is told meanwhile.
    if (navigation?.isFocused() !== false) AccessibilityInfo.announceForAccessibility(news);
  });
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};
