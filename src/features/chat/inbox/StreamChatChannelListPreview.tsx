import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import type { ChatChannel } from '@/platform/chatClient';
import { useChatContext, useTranslationContext } from '@/platform/chatKit';
import { useNow } from '@/platform/useNow';
import { formatLastMessageAt } from '@/shared-frontend/chat/formatLastMessageAt';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { useChannelSnapshot } from '../useChannelSnapshot';
import { ConversationRow } from './ConversationRow';
import { getChannelPreviewData } from './getChannelPreviewData';
import { getLastLine } from './getLastLine';
import { useDraft } from './useDraft';

type Props = {
  channel: ChatChannel;
  latestMessagePreview?: { previews: { text: string; draft?: boolean }[] };
};

/** One conversation of the inbox. */
export const StreamChatChannelListPreview = ({ channel, latestMessagePreview }: Props) => {
  const navigation = useNavigation();
  const { client, setActiveChannel } = useChatContext();
  // The kit makes it anew for each conversation that opens: they all do the same.
  const [activate] = useState(() => setActiveChannel);
  const { t: kitText } = useTranslationContext();
  const draft = useDraft(channel);
  const snapshot = useChannelSnapshot(channel);
  const { id: channelId, data, state } = snapshot;
  const time = useNow((now) => formatLastMessageAt(state.last_message_at, t, marketplace, now));
  if (!data || !channelId) return null;

  const { member, ...about } = getChannelPreviewData(snapshot, client);
  const texts = {
    draft,
    preview: latestMessagePreview?.previews[1]?.text,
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
