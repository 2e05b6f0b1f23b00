import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { isConversationClosed } from '@/shared-frontend/chat/isConversationClosed';

type Options = { channel: ChannelSnapshot; chatVideoCallsEnabled: boolean; chatAudioCallsEnabled: boolean };

/** Calls belong to conversations about an advert. */
export const useIsChatCallsEnabled = ({ channel, chatVideoCallsEnabled, chatAudioCallsEnabled }: Options) => {
  const isAllowed = channel.data !== undefined && 'listing' in channel.data && !isConversationClosed(channel);
  return {
    isVideoCallEnabled: chatVideoCallsEnabled && isAllowed,
    isAudioCallEnabled: chatAudioCallsEnabled && isAllowed,
  };
};
