import { useToday } from '@/platform/useNow';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { marketplace } from '@/sites';
import { getLanguage } from '@/translations/i18n';
import { useNegotiation } from '../model/useNegotiation';
import { type NegotiationMessage, useNegotiationMessage } from './useNegotiationMessage';

type SystemMessageOptions = {
  message: NegotiationMessage;
  channel: ChannelSnapshot;
  currentUserId?: string;
};

/** Joins a message with the reservation as it stands now. Both are missing where there is no advert. */
export const useChatNegotiationSystemMessageLogic = ({
  message,
  channel,
  currentUserId,
}: SystemMessageOptions) => {
  const isNegotiationEnabled = useFeatureFlag(FeatureFlags.ChatNegotiationEnabled);
  const isPayByPinInNegotiationsEnabled = useFeatureFlag(FeatureFlags.PayByPinInNegotiationsEnabled);
  const negotiation = useNegotiation({
    channel,
    currentUserId,
    marketplace,
    isPayByPinInNegotiationsEnabled,
    today: useToday(),
  });
  return {
    negotiation,
    message: useNegotiationMessage({
      message,
      negotiation,
      isNegotiationEnabled,
      marketplace,
      language: getLanguage(),
    }),
  };
};
