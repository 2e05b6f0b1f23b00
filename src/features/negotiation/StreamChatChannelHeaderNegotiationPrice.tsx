import { View } from 'react-native';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { TextPCaption } from '@/mobile-ui-library/text/TextPCaption';
import { TextPCaptionSemiBold } from '@/mobile-ui-library/text/TextPCaptionSemiBold';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import type { ChannelSnapshot } from '@/shared-frontend/chat/ChannelSnapshot';
import { marketplace } from '@/sites';
import { getLanguage, t } from '@/translations/i18n';
import { useNegotiationPrice } from './model/useNegotiationPrice';

export const StreamChatChannelHeaderNegotiationPrice = ({ channel }: { channel: ChannelSnapshot }) => {
  const isNegotiationEnabled = useFeatureFlag(FeatureFlags.ChatNegotiationEnabled);
  const { currentPrice, previousPrice, deposit, metadata } = useNegotiationPrice({
    channel,
    language: getLanguage(),
    marketplace,
  });
  if (metadata.rehomedText) {
    return (
      <TextPCaptionSemiBold
        testID="stream-chat-channel-header-negotiation-price-rehomed"
        className="text-green-500 uppercase"
      >
        {t(metadata.rehomedText)}
      </TextPCaptionSemiBold>
    );
  }
  return (
    // Without room the deposit moves below, and may take two lines: nothing about money is cut.
    <View className="shrink flex-row flex-wrap items-baseline gap-x-100">
      <TextH6SemiBold className="text-green-500">{currentPrice}</TextH6SemiBold>
      {previousPrice && isNegotiationEnabled && (
        <TextPCaption className="text-content-secondary line-through">{previousPrice}</TextPCaption>
      )}
      <TextPCaption className="text-content-secondary">{t(metadata.depositText, { deposit })}</TextPCaption>
    </View>
  );
};
