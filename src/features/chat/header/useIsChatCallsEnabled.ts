import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { canCallMembers } from '../canCallMembers';

type Options = {
  channel: ChannelSnapshot;
  chatVideoCallsEnabled: boolean;
  chatAudioCallsEnabled: boolean;
};

/** People call each other about an advert only. */
export const useIsChatCallsEnabled = ({ channel, chatVideoCallsEnabled, chatAudioCallsEnabled }: Options) => {
  const isAllowed = channel.data?.listing !== undefined && canCallMembers(channel);
  return {
    isVideoCallEnabled: chatVideoCallsEnabled && isAllowed,
    isAudioCallEnabled: chatAudioCallsEnabled && isAllowed,
  };
};
