import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { PhoneNumberOtpValues } from '@/features/phone-verification/PhoneNumberOtpValues';
import { useAuth } from '@/services/session/useAuth';

/** Which of the buttons asked for the proof. */
type Asker = 'message' | 'call';

type Verification = {
  asker?: Asker;
  /** Rises with each opening, so that the window begins at its first step. */
  opening: number;
  isVisible: boolean;
  isVerified: boolean;
};

/** The one verification window of a group of contact buttons. Only the button that asked for it goes on afterwards. */
export const usePhoneVerification = () => {
  const navigation = useNavigation();
  const { isAuthorized } = useAuth();
  const [{ asker, opening, isVisible, isVerified }, setVerification] = useState<Verification>({
    opening: 0,
    isVisible: false,
    isVerified: false,
  });
  const hide = () => setVerification((held) => ({ ...held, isVisible: false }));

  // The conversation opens over the last step: whoever comes back has read it.
  useEffect(() => (isVerified ? navigation.addListener('blur', hide) : undefined), [isVerified, navigation]);

  const proofFor = (button: Asker) => ({
    showIsPhoneOtpModal: () =>
      setVerification((held) => ({
        asker: button,
        opening: held.opening + 1,
        isVisible: true,
        isVerified: false,
      })),
    isSetPhoneOtpSuccess: isVerified && asker === button,
  });

  return {
    proofForMessage: proofFor('message'),
    proofForCall: proofFor('call'),
    /** The window's `key`; 0 until one is asked for. */
    phoneOtpModalKey: opening,
    phoneOtpModal: {
      // Nobody can prove a number for a session that has ended: it waits for the next one.
      visible: isVisible && isAuthorized,
      onClose: hide,
      onSuccess: ({ phoneNumber }: PhoneNumberOtpValues) => {
        // A window that was closed in the meantime starts nothing.
        if (phoneNumber.number) setVerification((held) => ({ ...held, isVerified: held.isVisible }));
      },
    },
  };
};
