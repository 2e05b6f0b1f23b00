import { BackButton } from './BackButton';
import { BackToChatButton } from './BackToChatButton';
import { useDismissModalScreen } from './useDismissModalScreen';
import { useNativeStackNavigatorOptions } from './useNativeStackNavigatorOptions';

/** A header without a title. "back-to-chat" leaves the whole stack, "regular" one screen. */
export const useNavigationOptions = ({ backButton }: { backButton: 'regular' | 'back-to-chat' }) => {
  const dismiss = useDismissModalScreen();
  useNativeStackNavigatorOptions({
    title: '',
    headerLeft: () => (backButton === 'regular' ? <BackButton /> : <BackToChatButton onPress={dismiss} />),
  });
};
