import { useNotification } from '@/mobile-ui-library/toast/useNotification';
import { useDismissModalScreen } from '@/navigation/useDismissModalScreen';

/** With these there is nothing left to pay. */
const endings: (string | undefined)[] = ['payByPin:petNotAvailable', 'payByPin:missingBillingAddress'];

/** Leaves the payment with a word about why, where it can't go on. Tells whether it did. */
export const useHandlePetNotAvailableError = () => {
  const { errorNotification } = useNotification();
  const dismiss = useDismissModalScreen();
  return {
    handlePetNotAvailableError: (key?: string) => {
      if (!key || !endings.includes(key)) return false;
      errorNotification(key);
      dismiss();
      return true;
    },
  };
};
