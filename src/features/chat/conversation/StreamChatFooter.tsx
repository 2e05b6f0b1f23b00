import { type TextInputProps, View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TextPStandard } from '@/mobile-ui-library/text/TextPStandard';
import { fonts } from '@/mobile-ui-library/theme/fonts';
import { colors } from '@/mobile-ui-library/theme/theme';
import { MessageInput, useChannelContext, useChatContext } from '@/platform/chatKit';
import { growingInput } from '@/platform/chatViews';
import { ListingStatus } from '@/shared-common/enums/ListingStatus';
import { getChannelMember, isBlockedUser } from '@/shared-frontend/chat/channelMembers';
import { t } from '@/translations/i18n';
import { useChannelSnapshot } from '../useChannelSnapshot';

const StreamChatBlockedMessageInput = ({ translationKey }: { translationKey: string }) => (
  <View className="flex-row items-center gap-200 border-border-secondary border-t px-300 py-250">
    <BaseIcon name="Blocked" style={{ fontSize: 24, color: colors['red-500'] }} />
    <TextPStandard className="shrink text-red-500">{t(translationKey)}</TextPStandard>
  </View>
);

const inputText = {
  ...fonts.pStandard,
  flex: 1,
  minHeight: 40,
  maxHeight: 150,
  paddingHorizontal: 16,
  paddingVertical: 10,
  color: colors['color-content-primary'],
} as const;

// One record for all drawings: the kit draws the input anew for another one.
const textInputProps: TextInputProps = {
  ...growingInput,
  get placeholder() {
    return t('chat:stream.enterMessage');
  },
  // Android leaves the placeholder out once there is text.
  get accessibilityHint() {
    return t('chat:stream.enterMessage');
  },
  testID: 'stream-chat-message-input',
  spellCheck: false,
  rejectResponderTermination: false,
  scrollEnabled: true,
  multiline: true,
  style: [inputText, growingInput.style],
};

/** Where one writes, or why one can't. */
export const StreamChatFooter = () => {
  const { client } = useChatContext();
  const channel = useChannelSnapshot(useChannelContext().channel);
  const { data } = channel;
  if (!data) return null;
  if (data.listing?.status === ListingStatus.Blocked) {
    return <StreamChatBlockedMessageInput translationKey="chat:blockedAdvertMessage" />;
  }
  if (data.frozen || isBlockedUser(channel, getChannelMember(channel, client))) {
    return <StreamChatBlockedMessageInput translationKey="chat:blockedUserMessage" />;
  }
  return <MessageInput additionalTextInputProps={textInputProps} />;
};
