import type { ComponentProps } from 'react';
import {
  type MessageActionsProp,
  MessageReactionPicker,
  messageActions,
  useTranslationContext,
} from '@/platform/chatKit';
import { showAlert } from '@/platform/showAlert';

/**
 * The kit's own choice, without what would do nothing: the app has no screen for threads, and the service can't
 * change what it never got.
 */
export const useMessageActions = (deleteMessage: (id: string) => void): MessageActionsProp => {
  const { t } = useTranslationContext();
  return (given) => {
    const { dismissOverlay, message, ownCapabilities } = given;
    const isUnsent = message.status === 'failed';
    const askToDelete = () => {
      dismissOverlay();
      showAlert(t('Delete Message'), t('Are you sure you want to permanently delete this message?'), [
        { text: t('Cancel') },
        { text: t('Delete'), onPress: () => deleteMessage(message.id) },
      ]);
    };
    return messageActions({
      ...given,
      deleteMessage: isUnsent ? given.deleteMessage : { ...given.deleteMessage, action: askToDelete },
      ownCapabilities: {
        ...ownCapabilities,
        sendReply: false,
        // One that was refused goes out anew when it is changed.
        updateOwnMessage: ownCapabilities.updateOwnMessage && (!isUnsent || message.type === 'error'),
      },
    });
  };
};

/** Without a handler, as for messages that couldn't be sent, the kit's would show and do nothing. */
export const ReactionPicker = (props: ComponentProps<typeof MessageReactionPicker>) =>
  props.handleReaction ? <MessageReactionPicker {...props} /> : null;
