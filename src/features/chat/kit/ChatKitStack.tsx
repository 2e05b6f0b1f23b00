import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useWindowDimensions } from 'react-native';
import { generalHeaderOptions } from '@/navigation/generalHeaderOptions';
import { getScreens } from '@/navigation/getScreens';
import { STREAM_CHAT_ROUTE } from '@/navigation/routes';
import type { ChatClient } from '@/platform/chatClient';
import { Chat, ChatConfigProvider, OverlayProvider } from '@/platform/chatKit';
import { chatScreens } from './chatScreens';
import { makeChatTheme } from './chatTheme';
import { useStreamChatTranslations } from './useStreamChatTranslations';

const Stack = createNativeStackNavigator();

/** A module runs when something of it is first used: the kit's own take as long as drawing the inbox. */
export const runModules = () => [Chat, chatScreens];

/** The chat's screens, in what the ready-made views need around them. */
export const ChatKitStack = ({ client }: { client: ChatClient }) => {
  const { i18nStreamInstance, languageLoaded } = useStreamChatTranslations();
  const i18nInstance = languageLoaded ? i18nStreamInstance : undefined;

  const style = makeChatTheme(useWindowDimensions().width);

  return (
    <ChatConfigProvider>
      <OverlayProvider i18nInstance={i18nInstance} value={{ style }}>
        <Chat client={client} i18nInstance={i18nInstance}>
          <Stack.Navigator screenOptions={generalHeaderOptions()}>
            {getScreens({ routes: STREAM_CHAT_ROUTE, routeMappings: chatScreens, Navigator: Stack })}
          </Stack.Navigator>
        </Chat>
      </OverlayProvider>
    </ChatConfigProvider>
  );
};
