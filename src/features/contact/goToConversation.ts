import type { NavigationProp } from '@react-navigation/native';
import { STREAM_CHAT_ROUTE, TAB_ROUTE } from '@/navigation/routes';
import type { ChatOstrellSource } from '@/shared-common/enums/ChatOstrellSource';

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>;

/** Over the inbox, so that going back leads there, and never with a second inbox on top. */
export const goToConversation = (
  navigation: Navigation,
  params: { channelId: string; chatSource?: ChatOstrellSource },
) =>
  navigation.navigate(TAB_ROUTE.StreamChat, {
    screen: STREAM_CHAT_ROUTE.StreamChatChannel,
    initial: false,
    pop: true,
    params,
  });
