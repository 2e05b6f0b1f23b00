import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import type { ChatChannel } from '@/platform/chatClient';
import { useChatContext, useTranslationContext } from '@/platform/chatKit';
import { useNow } from '@/platform/useNow';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { formatLastMessageAt } from '@/shared-frontend/chat/formatLastMessageAt';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { FaultBoundary } from '../FaultBoundary';
import { useChannelSnapshot } from '../useChannelSnapshot';
import { ConversationRow } from './ConversationRow';
import { getChannelPreviewData } from './getChannelPreviewData';
import { getLastLine } from './getLastLine';
import { useDraft } from './useDraft';

type Props = { channel: ChatChannel };

const Preview = ({ channel, snapshot }: Props & { snapshot: ChannelSnapshot }) => {
  const navigation = useNavigation();
  const { client, setActiveChannel } = useChatContext();
  // The kit makes it anew for each conversation that opens: they all do the same.
  const [activate] = useState(() => setActiveChannel);
  const { t: kitText } = useTranslationContext();
  const draft = useDraft(channel);
  const { id: channelId, data, state } = snapshot;
  // The chat service has no time for what couldn't be sent.
  const at = state.last_message_at ?? state.lastMessage?.created_at;
  const time = useNow((now) => formatLastMessageAt(at, t, marketplace, now));
  if (!data || !channelId) return null;

  const { member, ...about } = getChannelPreviewData(snapshot, client);
  const texts = {
    draft,
    attachment: kitText('🏙 Attachment...'),
    deleted: kitText('Message deleted'),
  };
  const open = () => {
    activate(channel);
    navigation.navigate(STREAM_CHAT_ROUTE.StreamChatChannel, { channelId });
  };

  return (
    <ConversationRow
      {...about}
      {...getLastLine(snapshot, client, texts, t)}
      image={about.isBuyerView ? data.image : member?.user?.image}
      isOnline={member?.user?.online ?? false}
      time={time}
      onOpen={open}
    />
  );
};

/** One conversation of the inbox. */
export const StreamChatChannelListPreview = ({ channel }: Props) => (
  <FaultBoundary part={`row of ${channel.cid}`}>
    <Preview channel={channel} snapshot={useChannelSnapshot(channel)} />
  </FaultBoundary>
);
