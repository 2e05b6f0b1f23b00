import { type ComponentProps, useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native';
import {
  ChannelListMessenger,
  type ChannelListMessengerProps,
  MessageList,
  useChannelsContext,
  usePaginatedMessageListContext,
} from 'stream-chat-react-native-core';
import { pause } from './pause';

// The kit loads further pages only after a drag, of which a browser doesn't tell.

/** Points from the end at which the next page is asked for. */
const NEAR = 100;

export const ChatChannelListView = (props: ChannelListMessengerProps) => {
  const { additionalFlatListProps, hasNextPage, loadNextPage, loadingChannels, loadingNextPage } =
    useChannelsContext();
  const onEndReached = () => {
    if (hasNextPage && !loadingChannels && !loadingNextPage) loadNextPage();
  };
  // The list tells of its end before the first rows are there, and then no more until one scrolls away.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    if (contentSize.height - layoutMeasurement.height - contentOffset.y < NEAR) onEndReached();
  };
  return (
    <ChannelListMessenger
      {...props}
      additionalFlatListProps={{ ...additionalFlatListProps, onEndReached, onScroll }}
    />
  );
};

/** Longer than the kit takes to hand on a page that has come. */
const PAUSE_AFTER_PAGE = 1000;

export const ChatMessageList = (props: ComponentProps<typeof MessageList>) => {
  const { loadMore, messages } = usePaginatedMessageListContext();
  const oldest = messages[0]?.id;
  const askedBefore = useRef<string>(undefined);
  // The end is reached again and again until the page is drawn, and each time the kit would ask for the same one.
  const loadOlder = async () => {
    if (askedBefore.current === oldest) return;
    askedBefore.current = oldest;
    await loadMore();
    await pause(PAUSE_AFTER_PAGE);
    if (askedBefore.current === oldest) askedBefore.current = undefined;
  };
  return (
    <MessageList
      {...props}
      additionalFlatListProps={{ onEndReached: loadOlder, onEndReachedThreshold: 0.5 }}
    />
  );
};

/** The kit's own view asks the keyboard for its size, which browsers keep to themselves. */
export const ChatKeyboardView = ({ children }: ComponentProps<typeof View>) => {
  const view = useRef<View>(null);
  // Browsers scroll what is only cut off, to show the cursor of a field that grows, and leave the header out of sight.
  useEffect(() => {
    const stay = ({ target }: Event) => {
      // In a browser a view is its element.
      const element: unknown = view.current;
      if (target instanceof Element && element instanceof Element && target.contains(element)) {
        target.scrollTop = 0;
      }
    };
    document.addEventListener('scroll', stay, true);
    return () => document.removeEventListener('scroll', stay, true);
  }, []);
  return (
    <View ref={view} style={{ flex: 1 }}>
      {children}
    </View>
  );
};

/** A browser's field keeps its height unless told otherwise, in words that React Native doesn't know. */
export const growingInput: TextInputProps = {
  numberOfLines: 1,
  style: { resize: 'none', outlineStyle: 'none', fieldSizing: 'content' } as unknown as TextStyle,
};

/** The kit takes the browser's stand-in for one. */
export const hasCamera = false;

/** A button that is disabled while it has the focus loses it to the beginning of the page. */
export const returnToField = (field: TextInput | null) => field?.focus();
