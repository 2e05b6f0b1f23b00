import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { detailsScreens } from '@/features/listing-details/detailsScreens';
import { userScreen } from '@/features/public-profile/userScreen';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import type { RouteMappings } from '@/navigation/getScreens';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import { StreamChatChannel } from '../conversation/StreamChatChannel';
import { ChatChannelTabs } from '../inbox/ChatChannelTabs';
import { reservationScreens } from './reservationScreens';

const inboxHeader = generalHeaderOptions({ hideBackButton: true, showInfoButton: true });
const overConversation = { presentation: 'transparentModal', headerShown: false } as const;

export const chatScreens: RouteMappings<typeof STREAM_CHAT_ROUTE, NativeStackNavigationOptions> = {
  ...detailsScreens,
  [STREAM_CHAT_ROUTE.StreamChatChannelList]: { component: ChatChannelTabs, options: inboxHeader },
  [STREAM_CHAT_ROUTE.StreamChatChannel]: { component: StreamChatChannel, options: { headerShown: false } },
  [STREAM_CHAT_ROUTE.NegotiationBuyerRequestModalScreen]: {
    component: reservationScreens.NegotiationBuyerRequestModalScreen,
    options: overConversation,
  },
  [STREAM_CHAT_ROUTE.ChatNegotiationAcceptPaymentModalScreen]: {
    component: reservationScreens.ChatNegotiationAcceptPaymentModalScreen,
    options: overConversation,
  },
  [STREAM_CHAT_ROUTE.ChatNegotiationInviteToReserveNonKycModalScreen]: {
    component: reservationScreens.ChatNegotiationInviteToReserveNonKycModalScreen,
    options: overConversation,
  },
  [STREAM_CHAT_ROUTE.NegotiationWithdrawRequestModalScreen]: {
    component: reservationScreens.NegotiationWithdrawRequestModalScreen,
    options: overConversation,
  },
  [STREAM_CHAT_ROUTE.NegotiationSellerDeclineRequestModal]: {
    component: reservationScreens.NegotiationSellerDeclineRequestModal,
    options: overConversation,
  },
  [STREAM_CHAT_ROUTE.User]: userScreen,
};
