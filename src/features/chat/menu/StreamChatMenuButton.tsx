import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { MENU_ROUTE, ROOT_ROUTE, STREAM_CHAT_ROUTE } from '@/navigation/routes';
import { UserProfileOstrellSource } from '@/shared-common/enums/UserProfileOstrellSource';
import { getChannelMember, isBlockedUser } from '@/shared-frontend/chat/channelMembers';
import { hasOngoingNegotiation } from '@/shared-frontend/chat/channelSubject';
import { externalLinks } from '@/sites';
import { t } from '@/translations/i18n';
import { useChannelSnapshot } from '../useChannelSnapshot';
import { useChatChannelContext } from '../useChatChannelContext';
import { ChatMenuPopup, MenuCaption, MenuEntry } from './ChatMenuPopup';
import {
  StreamChatBlockUserModal,
  StreamChatDeleteBlockedModal,
  StreamChatDeleteChatModal,
  StreamChatUnblockUserModal,
} from './menuModals';
import { StreamChatReportUserModal } from './StreamChatReportUserModal';

type Dialog = 'block' | 'unblock' | 'delete' | 'deleteRefused';

const { newSupportTicket } = externalLinks;

/** What one can do about the other one and the conversation. */
export const StreamChatMenuButton = ({ memberId }: { memberId?: string }) => {
  const navigation = useNavigation();
  const { client, channel } = useChatChannelContext();
  const snapshot = useChannelSnapshot(channel);
  const [isOpen, setIsOpen] = useState(false);
  const [isReporting, setIsReporting] = useState(false);
  const [dialog, setDialog] = useState<Dialog>();
  if (!snapshot.data) return null;

  const isBlocked = isBlockedUser(snapshot, getChannelMember(snapshot, client));
  const canDelete = !snapshot.data.listing || !hasOngoingNegotiation(snapshot);
  const toggle = () => setIsOpen(!isOpen);
  const ask = (next?: Dialog) => {
    setIsOpen(false);
    setDialog(next);
  };
  const propsOf = (name: Dialog) => ({ visible: dialog === name, onClose: () => ask() });

  return (
    <View testID="component-modal-content-id">
      <Button
        iconOnly
        variant="ghost-primary"
        accessibilityLabel={t('myAccount:settings.header')}
        testID="chat-menu-button-id"
        onPress={toggle}
      >
        {({ color, size }) => <BaseIcon name="Settings" style={{ color, fontSize: size }} />}
      </Button>
      <ChatMenuPopup visible={isOpen} onToggle={toggle}>
        <MenuCaption text="chat:user" />
        <MenuEntry
          text="chat:viewUserProfile"
          testID="chat-user-profile-button"
          onPress={() => {
            if (!memberId) return;
            navigation.navigate(STREAM_CHAT_ROUTE.User, {
              userId: memberId,
              ostrell_source: UserProfileOstrellSource.Chat,
            });
          }}
        />
        <MenuEntry
          text="chat:reportUser"
          testID="chat-report-user-button"
          onPress={() => setIsReporting(true)}
        />
        {isBlocked ? (
          <MenuEntry
            text="chat:unblockUser"
            testID="chat-unblock-user-button"
            onPress={() => ask('unblock')}
          />
        ) : (
          <MenuEntry text="chat:blockUser" testID="chat-block-user-button" onPress={() => ask('block')} />
        )}
        <MenuEntry
          text="chat:deleteConversation"
          testID="chat-delete-conversation-button"
          isDangerous
          onPress={() => ask(canDelete ? 'delete' : 'deleteRefused')}
        />
        {newSupportTicket && (
          <>
            <MenuCaption text="chat:help" />
            <MenuEntry
              text="chat:contactTrustSafety"
              testID="chat-support-team-link-id"
              onPress={() =>
                navigation.dispatch(
                  StackActions.push(ROOT_ROUTE.Menu, {
                    screen: MENU_ROUTE.StaticPage,
                    params: { url: newSupportTicket },
                  }),
                )
              }
            />
          </>
        )}
      </ChatMenuPopup>
      <StreamChatReportUserModal visible={isReporting} onClose={() => setIsReporting(false)} />
      <StreamChatBlockUserModal {...propsOf('block')} />
      <StreamChatUnblockUserModal {...propsOf('unblock')} />
      <StreamChatDeleteChatModal {...propsOf('delete')} />
      <StreamChatDeleteBlockedModal {...propsOf('deleteRefused')} />
    </View>
  );
};
