import { NavigationBackButton } from '@/navigation/NavigationBackButton';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useNativeStackNavigatorOptions } from '@/navigation/useNativeStackNavigatorOptions';
import { t } from '@/translations/i18n';

/** A title, and the cross that leaves the whole way to the payment. */
export const usePayByPinHeader = (titleKey: string, onClose?: () => void) => {
  const dismiss = useDismissModalScreen();
  useNativeStackNavigatorOptions({
    title: t(titleKey),
    headerLeft: () => (
      <NavigationBackButton useCloseIcon disableDefaultBehavior onBack={onClose ?? dismiss} />
    ),
  });
};
