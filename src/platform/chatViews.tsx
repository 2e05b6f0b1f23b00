import type { TextInput, TextInputProps } from 'react-native';

export {
  ChannelListMessenger as ChatChannelListView,
  MessageList as ChatMessageList,
} from 'stream-chat-expo';

/** The chat kit's own view. */
export const ChatKeyboardView = undefined;

/** What the field for messages needs to grow with its text. */
export const growingInput: TextInputProps = {};

/** As the kit finds it. */
export const hasCamera = undefined;

/** A phone's keyboard stays open by itself. */
export const returnToField = (_field: TextInput | null) => {};
