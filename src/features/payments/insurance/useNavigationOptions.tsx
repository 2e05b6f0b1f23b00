import { useNativeStackNavigatorOptions } from '@/navigation/useNativeStackNavigatorOptions';
import { SkipButton } from './SkipButton';

/** There is no way back from here: the collection is confirmed. */
export const useNavigationOptions = () =>
  useNativeStackNavigatorOptions({
    title: '',
    headerLeft: () => null,
    headerBackVisible: false,
    headerRight: () => <SkipButton />,
  });
