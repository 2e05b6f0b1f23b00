import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { detailsScreens } from '@/features/listing-details/detailsScreens';
import { userScreen } from '@/features/user-profile/userScreen';
import { EmptyPlace } from '@/navigation/EmptyPlace';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import type { RouteMappings } from '@/navigation/getScreens';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import { StreamChatChannel } from '../conversation/StreamChatChannel';
import { ChatChannelTabs } from '../inbox/ChatChannelTabs';

const inboxHeader = generalHeaderOptions({ hideBackButton: true, showInfoButton: true });
const overConversation = { presentation: 'transparentModal', headerShown: false } as const;

export const chatScreens: RouteMappings<typeof STREAM_CHAT_ROUTE, NativeStackNavigationOptions> = {
  ...detailsScreens,
  [STREAM_CHAT_ROUTE.StreamChatChannelList]: { component: ChatChannelTabs, options: inboxHeader },
  [STREAM_CHAT_ROUTE.StreamChatChannel]: { component: StreamChatChannel, options: { headerShown: false } },
  [STREAM_CHAT_ROUTE.NegotiationBuyerRequestModalScreen]: {
    component: EmptyPlace,
    options: overConversation,
  },
  [STREAM_CHAT_ROUTE.ChatNegotiationAcceptPaymentModalScreen]: {
    component: EmptyPlace,
    options: overConversation,
  },
  [STREAM_CHAT_ROUTE.ChatNegotiationInviteToReserveNonKycModalScreen]: {
    component: EmptyPlace,
    options: overConversation,
  },
  [STREAM_CHAT_ROUTE.NegotiationWithdrawRequestModalScreen]: {
    component: EmptyPlace,
    options: overConversation,
  },
  [STREAM_CHAT_ROUTE.NegotiationSellerDeclineRequestModal]: {
    component: EmptyPlace,
    options: overConversation,
  },
  [STREAM_CHAT_ROUTE.User]: userScreen,
};
