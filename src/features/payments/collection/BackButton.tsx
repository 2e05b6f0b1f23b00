import { BackButton as OneScreenBackButton } from '@/navigation/BackButton';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';

export const BackButton = ({ shouldDismissModal = false }: { shouldDismissModal?: boolean }) => {
  const dismiss = useDismissModalScreen();
  return <OneScreenBackButton onPress={shouldDismissModal ? dismiss : undefined} />;
};
