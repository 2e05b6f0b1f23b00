import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { detailsScreens } from '@/features/listing-details/detailsScreens';
import { userScreen } from '@/features/user-profile/userScreen';
import { EmptyPlace } from '@/navigation/EmptyPlace';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import { getScreens, type RouteMappings } from '@/navigation/getScreens';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';

const Stack = createNativeStackNavigator();
const firstScreenHeader = generalHeaderOptions({ hideBackButton: true, showInfoButton: true });

const screens: RouteMappings<typeof STREAM_CHAT_ROUTE> = {
  ...detailsScreens,
  [STREAM_CHAT_ROUTE.StreamChatChannelList]: { getComponent: () => EmptyPlace, options: firstScreenHeader },
  [STREAM_CHAT_ROUTE.StreamChatChannel]: { getComponent: () => EmptyPlace },
  [STREAM_CHAT_ROUTE.NegotiationBuyerRequestModalScreen]: { getComponent: () => EmptyPlace },
  [STREAM_CHAT_ROUTE.ChatNegotiationAcceptPaymentModalScreen]: { getComponent: () => EmptyPlace },
  [STREAM_CHAT_ROUTE.ChatNegotiationInviteToReserveNonKycModalScreen]: { getComponent: () => EmptyPlace },
  [STREAM_CHAT_ROUTE.NegotiationWithdrawRequestModalScreen]: { getComponent: () => EmptyPlace },
  [STREAM_CHAT_ROUTE.NegotiationSellerDeclineRequestModal]: { getComponent: () => EmptyPlace },
  [STREAM_CHAT_ROUTE.User]: userScreen,
};

export const StreamChatStack = () => (
  <Stack.Navigator screenOptions={generalHeaderOptions()}>
    {getScreens({ routes: STREAM_CHAT_ROUTE, routeMappings: screens, Navigator: Stack })}
  </Stack.Navigator>
);
