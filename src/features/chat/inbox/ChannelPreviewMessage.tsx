import { View } from 'react-native';
import { BaseIcon } from '@/mobile-ui-library/icon/BaseIcon';
import { Text } from '@/mobile-ui-library/text/Text';
import { TextH6SemiBold } from '@/mobile-ui-library/text/TextH6SemiBold';
import { colors } from '@/mobile-ui-library/theme/theme';
import type { StreamChatMessageDeliveryStatus } from '@/shared-common/enums/StreamChatMessageDeliveryStatus';
import { deliveryStatusIconMap } from '@/shared-frontend/chat/deliveryStatus';
import { t } from '@/translations/i18n';
import { UnreadCountBadge } from './UnreadCountBadge';

export type LastLine = {
  text: string;
  isDraft: boolean;
  /** It couldn't be sent. */
  isUnsent: boolean;
  isAboutMoney: boolean;
  status?: StreamChatMessageDeliveryStatus;
  unreadCount: number;
};

/** A conversation's last line: how far it has come, what it says, how many are new. */
export const ChannelPreviewMessage = ({
  text,
  isDraft,
  isUnsent,
  isAboutMoney,
  status,
  unreadCount,
}: LastLine) => {
  const icon = status && deliveryStatusIconMap[status];
  const color = isAboutMoney ? 'text-brand-trust' : unreadCount ? '' : 'text-content-secondary';
  return (
    <View className="min-h-[20px] flex-row items-center gap-[6px]">
      {icon && <BaseIcon name={icon.name} style={{ fontSize: 16, color: colors[icon.color] }} />}
      <Text
        variant={unreadCount ? 'h6-semi-bold' : 'p-standard'}
        numberOfLines={1}
        className={`flex-1 ${color}`}
      >
        {isDraft && <TextH6SemiBold>{`${t('listingStatus:draft')}: `}</TextH6SemiBold>}
        {isUnsent && <TextH6SemiBold className="text-error-dark">{`${t('chat:notSent')}: `}</TextH6SemiBold>}
        {text}
      </Text>
      <UnreadCountBadge count={unreadCount} />
    </View>
  );
};
