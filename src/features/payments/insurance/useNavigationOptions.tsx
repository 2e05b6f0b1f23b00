import { useNativeStackNavigatorOptions } from '@/navigation/useNativeStackNavigatorOptions';
import { useSystemBack } from '@/navigation/useSystemBack';
import { SkipButton } from './SkipButton';

/** There is no way back from here, nor by the phone's own: the collection is confirmed, and this is offered once. */
export const useNavigationOptions = ({ onSkip }: { onSkip: () => void }) => {
  useSystemBack(() => {});
  useNativeStackNavigatorOptions({
    title: '',
    headerLeft: () => null,
    headerBackVisible: false,
    headerRight: () => <SkipButton onPress={onSkip} />,
  });
};
