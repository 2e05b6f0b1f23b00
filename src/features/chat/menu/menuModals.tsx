import { useNavigation } from '@react-navigation/native';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import type { ChatChannel } from '@/platform/chatClient';
import { useChannelContext, useChatContext } from '@/platform/chatKit';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { ConfirmationModal } from './ConfirmationModal';
import { useBlocking } from './useBlocking';

type Props = { visible: boolean; onClose: () => void };

const cancel = (onPress: () => void) => ({ text: 'common:cancel', variant: 'secondary', onPress }) as const;

export const StreamChatBlockUserModal = ({ visible, onClose }: Props) => {
  const { block } = useBlocking(useChatContext().client, useChannelContext().channel, onClose);
  return (
    <ConfirmationModal
      visible={visible}
      title="chat:blockUserConfirmationModal.title"
      description="chat:blockUserConfirmationModal.description"
      descriptionTestID="block-user-modal-description"
      choices={[
        { text: 'chat:blockUserConfirmationModal.button', variant: 'danger', onPress: block },
        cancel(onClose),
      ]}
      onClose={onClose}
    />
  );
};

export const StreamChatUnblockUserModal = ({ visible, onClose }: Props) => {
  const { unblock } = useBlocking(useChatContext().client, useChannelContext().channel, onClose);
  return (
    <ConfirmationModal
      visible={visible}
      title="chat:unblockUserConfirmationModal.title"
      description="chat:unblockUserConfirmationModal.description"
      descriptionTestID="unblock-user-modal-description"
      choices={[
        { text: 'chat:unblockUserConfirmationModal.button', variant: 'primary', onPress: unblock },
        cancel(onClose),
      ]}
      onClose={onClose}
    />
  );
};

const clear = async (channel: ChatChannel) => {
  await channel.hide(null, true);
  // The client forgets the messages alone: whoever begins anew would find the conversation where the old one stood.
  channel.state.last_message_at = null;
  await channel.markRead();
};

export const StreamChatDeleteChatModal = ({ visible, onClose }: Props) => {
  const navigation = useNavigation();
  const { errorNotification } = useNotification();
  const { channel } = useChannelContext();

  const remove = async () => {
    try {
      await clear(channel);
    } catch (failure) {
      errorNotification(getFailureKey(failure));
    }
    onClose();
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <ConfirmationModal
      visible={visible}
      isRow
      title="chat:deleteConversationConfirmationTitle"
      description="chat:deleteConversationConfirmationDescription"
      descriptionTestID="delete-conversation-modal-description"
      choices={[cancel(onClose), { text: 'common:confirm', variant: 'primary', onPress: remove }]}
      onClose={onClose}
    />
  );
};

export const StreamChatDeleteBlockedModal = ({ visible, onClose }: Props) => (
  <ConfirmationModal
    visible={visible}
    title="chat:deleteConversationBlockedTitle"
    description="chat:deleteConversationBlockedDescription"
    descriptionTestID="delete-blocked-modal-description"
    choices={[{ text: 'common:back', variant: 'primary', onPress: onClose }]}
    onClose={onClose}
  />
);
