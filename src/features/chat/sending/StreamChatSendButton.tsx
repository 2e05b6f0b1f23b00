import { useContext } from 'react';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { TouchableOpacity } from '@/mobile-ui-library/TouchableOpacity';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import {
  useAttachmentManagerState,
  useChannelContext,
  useChatContext,
  useMessageComposer,
  useMessageInputContext,
  useStateStore,
} from '@/platform/chatKit';
import { returnToField } from '@/platform/chatViews';
import { UserStateContext } from '@/services/user/userContexts';
import { isFirstSellerMessage } from '@/shared-frontend/chat/channelMembers';
import { t } from '@/translations/i18n';
import { useChannelSnapshot } from '../useChannelSnapshot';
import { StreamChatTracking } from './contactEvents';
import { firstChatMessageSentAmplitudeEvent, sellerRespondedAmplitudeEvent } from './messageEvents';

/** What is said of a file that isn't there, by the kit's word for its state. */
const fileErrors: Readonly<Record<string, string>> = {
  failed: 'common:fileUploadError',
  blocked: 'mediaUpload:error.imageTypeNotSupported',
};
const errorOf = ({ localMetadata }: { localMetadata?: { uploadState?: string } }) =>
  fileErrors[localMetadata?.uploadState ?? ''];
const selectText = ({ text }: { text: string }) => ({ text });

/** Tells analytics of a first contact and of the seller's first answer, then sends. */
export const StreamChatSendButton = ({ chatSource }: { chatSource?: string }) => {
  const { user } = useContext(UserStateContext);
  const { client } = useChatContext();
  const channel = useChannelSnapshot(useChannelContext().channel);
  const { sendMessage, inputBoxRef } = useMessageInputContext();
  const { text } = useStateStore(useMessageComposer().textComposer.state, selectText);
  const { errorNotification } = useNotification();
  const { attachments, uploadsInProgressCount } = useAttachmentManagerState();
  // The kit sends no blanks, and nothing before all files are there.
  const isDisabled = (!text.trim() && !attachments.length) || uploadsInProgressCount > 0;

  const press = () => {
    const failed = attachments.find(errorOf);
    const fileError = failed && errorOf(failed);
    if (fileError) {
      // The kit would send the rest, or nothing at all, and forget this one.
      errorNotification(fileError, { i18nVariables: { fileName: failed.title ?? failed.fallback } });
      return;
    }
    const { data } = channel;
    const message = { text, attachments };
    const sender = user && { id: user.id, email: user.contactDetails?.email ?? '' };
    if (data && StreamChatTracking.trackFirstMessage(channel, sender, t)) {
      firstChatMessageSentAmplitudeEvent({ message, ostrellSource: chatSource, metadata: data });
    }
    if (data && isFirstSellerMessage(channel, client)) sellerRespondedAmplitudeEvent(data, message);
    // The kit takes over what is typed a task later: on a busy phone the last letters would be missing.
    setTimeout(sendMessage);
    if (text.trim()) returnToField(inputBoxRef.current);
  };

  return (
    <TouchableOpacity
      role="button"
      aria-label={t('buyerApplicationWizard:navigation.sendButton')}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      testID="stream-chat-send-button"
      className="size-600 items-center justify-center"
      onPress={press}
    >
      <BaseIcon name="Send" style={{ fontSize: 24, color: colors[isDisabled ? 'grey-500' : 'green-500'] }} />
    </TouchableOpacity>
  );
};
