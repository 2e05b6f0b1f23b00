import { View } from 'react-native';
import { useMessageContext } from '@/platform/chatKit';
import { ChatAvatar } from '../ChatAvatar';

/** The kit's own would ask a server for the initials of people without a picture. */
export const StreamChatMessageAvatar = ({ message: quoted }: { message?: unknown }) => {
  const { message, isMyMessage, lastGroupMessage, showAvatar } = useMessageContext();
  // A quotation stands inside of a message that has its picture already.
  if (isMyMessage || quoted) return null;
  return (
    <View className="mr-200 w-500">
      {(showAvatar ?? lastGroupMessage) && (
        <ChatAvatar name={message.user?.name ?? ''} image={message.user?.image} size="s" />
      )}
    </View>
  );
};
