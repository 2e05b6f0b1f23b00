import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsEligibleForLiveUpdates } from '@/features/chat/useIsEligibleForLiveUpdates';
import { useStreamChatClientInitiator } from '@/features/chat/useStreamChatClientInitiator';
import { useStreamChatUnreadCount } from '@/features/chat/useStreamChatUnreadCount';
import { useKeyboardOpen } from '@/mobile-ui-library/useKeyboardOpen';
import { TAB_ROUTE } from '@/navigation/routes';
import { useIsTabBarCovered } from '@/navigation/tabBarCover';
import { useAddListingRedirectToWeb } from '@/navigation/useAddListingRedirectToWeb';
import { useRedirect } from '@/navigation/useRedirect';
import { useStartIsOver } from '@/platform/useStartIsOver';
import { useAuth } from '@/services/session/useAuth';
import type { AuthOstrellSource } from '@/shared-common/enums/AuthOstrellSource';
import { Route } from './Route';
import { tabLooks } from './tabLooks';

type TabRoute = BottomTabBarProps['state']['routes'][number];

/** Android's row of system buttons would lie over the tabs; the thin handle of gestures needs half its room. */
const getRoomBelow = (inset: number) => (inset > 40 ? inset : inset / 2);

const originOf = ({ params }: TabRoute) =>
  (params as { ostrell_source?: AuthOstrellSource } | undefined)?.ostrell_source;

type ButtonProps = {
  route: TabRoute;
  index: number;
  isFocused: boolean;
  count: number;
  onPress: (route: TabRoute, isFocused: boolean) => void;
};

/** By hand, since every step in any tab gives the bar a new state: four of five buttons stay as they are. */
const TabButton = memo(({ route, index, isFocused, count, onPress }: ButtonProps) => (
  <Pressable
    role="tab"
    aria-selected={isFocused}
    testID={`${route.name}-${index}`}
    className="flex-1 items-center justify-center"
    onPress={() => onPress(route, isFocused)}
  >
    <Route focused={isFocused} routeName={route.name} notificationCount={count} />
  </Pressable>
));

export const TabBar = ({ state, navigation, descriptors }: BottomTabBarProps) => {
  const bottom = getRoomBelow(useSafeAreaInsets().bottom);
  const { isAuthorized } = useAuth();
  const { welcomePageRedirect } = useRedirect();
  const startAddListing = useAddListingRedirectToWeb();
  const { isEligibleForLiveUpdates } = useIsEligibleForLiveUpdates({ isAuthorized });
  const shouldInitializeClient = useStartIsOver() && isEligibleForLiveUpdates;
  const { chatClient } = useStreamChatClientInitiator({ shouldInitializeClient });
  const { unreadCount } = useStreamChatUnreadCount({ client: chatClient });

  const focused = state.routes[state.index];
  const focusedKey = focused?.key ?? '';
  const barStyle = descriptors[focusedKey]?.options.tabBarStyle as StyleProp<ViewStyle>;
  // Above a keyboard it would take room from the field in use, and wait there for a slip of the thumb.
  const isTyping = useKeyboardOpen();
  const isCovered = useIsTabBarCovered(focused?.name);
  const isHidden = isTyping || isCovered || StyleSheet.flatten(barStyle)?.display === 'none';

  const press = (route: TabRoute, isFocused: boolean) => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!isAuthorized && tabLooks[route.name]?.needsSignIn) {
      welcomePageRedirect({ previousRoute: route.name, ostrell_source: originOf(route) });
    } else if (route.name === TAB_ROUTE.AddListing) {
      startAddListing();
    } else if (!isFocused && !event.defaultPrevented) {
      navigation.navigate(route.name);
    }
  };

  return (
    <View
      role="tablist"
      className="flex-row border-t border-grey-700 bg-white"
      // It comes back at every way out of a conversation: hidden, it needn't be made anew.
      style={{ height: 60 + bottom, paddingBottom: bottom, display: isHidden ? 'none' : 'flex' }}
    >
      {state.routes.map((route, index) => (
        <TabButton
          key={route.key}
          route={route}
          index={index}
          isFocused={index === state.index}
          count={unreadCount}
          onPress={press}
        />
      ))}
    </View>
  );
};
