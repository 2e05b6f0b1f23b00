import type { ComponentProps } from 'react';
import { type TextInput, type TextInputProps, type TextStyle, View } from 'react-native';
import {
  ChannelListMessenger,
  type ChannelListMessengerProps,
  MessageList,
  useChannelsContext,
  usePaginatedMessageListContext,
} from 'stream-chat-react-native-core';

// The kit loads further pages only after a drag, of which a browser doesn't tell.

export const ChatChannelListView = (props: ChannelListMessengerProps) => {
  const { additionalFlatListProps, hasNextPage, loadNextPage, loadingNextPage } = useChannelsContext();
  const onEndReached = () => {
    if (hasNextPage && !loadingNextPage) loadNextPage();
  };
  return (
    <ChannelListMessenger {...props} additionalFlatListProps={{ ...additionalFlatListProps, onEndReached }} />
  );
};

export const ChatMessageList = (props: ComponentProps<typeof MessageList>) => {
  const { loadMore } = usePaginatedMessageListContext();
  return (
    <MessageList
      {...props}
      additionalFlatListProps={{ onEndReached: () => loadMore(), onEndReachedThreshold: 0.5 }}
    />
  );
};

/** The kit's own view asks the keyboard for its size, which browsers keep to themselves. */
export const ChatKeyboardView = ({ children }: ComponentProps<typeof View>) => (
  <View style={{ flex: 1 }}>{children}</View>
);

/** A browser's field keeps its height unless told otherwise, in words that React Native doesn't know. */
export const growingInput: TextInputProps = {
  numberOfLines: 1,
  style: { resize: 'none', outlineStyle: 'none', fieldSizing: 'content' } as unknown as TextStyle,
};

/** The kit takes the browser's stand-in for one. */
export const hasCamera = false;

/** A button that is disabled while it has the focus loses it to the beginning of the page. */
export const returnToField = (field: TextInput | null) => field?.focus();
