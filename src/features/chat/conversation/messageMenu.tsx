import type { ComponentProps } from 'react';
import { type MessageActionsProp, MessageReactionPicker, messageActions } from '@/platform/chatKit';

/**
 * The kit's own choice, without what would do nothing: the app has no screen for threads, and the service can't
 * change what it never got.
 */
export const getMessageActions: MessageActionsProp = (given) => {
  const { ownCapabilities, message } = given;
  // One that was refused goes out anew when it is changed.
  const isUnknown = message.status === 'failed' && message.type !== 'error';
  const updateOwnMessage = ownCapabilities.updateOwnMessage && !isUnknown;
  return messageActions({
    ...given,
    ownCapabilities: { ...ownCapabilities, sendReply: false, updateOwnMessage },
  });
};

/** Without a handler, as for messages that couldn't be sent, the kit's would show and do nothing. */
export const ReactionPicker = (props: ComponentProps<typeof MessageReactionPicker>) =>
  props.handleReaction ? <MessageReactionPicker {...props} /> : null;
