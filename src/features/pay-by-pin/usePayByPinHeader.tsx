import { NavigationBackButton } from '@/navigation/NavigationBackButton';
import { TitleHeader } from '@/navigation/TitleHeader';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';
import { useNativeStackNavigatorOptions } from '@/navigation/useNativeStackNavigatorOptions';
import { t } from '@/translations/i18n';

type Options = {
  onClose?: () => void;
  /** Without a line below it. */
  isBare?: boolean;
};

/** A title, and the cross that leaves the whole way to the payment. */
export const usePayByPinHeader = (titleKey: string, { onClose, isBare }: Options = {}) => {
  const dismiss = useDismissModalScreen();
  useNativeStackNavigatorOptions({
    title: t(titleKey),
    header: (props) => <TitleHeader {...props} isBare={isBare} />,
    headerLeft: () => (
      <NavigationBackButton useCloseIcon disableDefaultBehavior onBack={onClose ?? dismiss} />
    ),
  });
};
