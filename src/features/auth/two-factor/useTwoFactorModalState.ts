import { useState } from 'react';
import { TwoFactorAuthType } from '@/shared-common/enums/TwoFactorAuthType';
import type { SignInAttempt } from '../session/useSignInAttempt';
import type { SecondStep } from './readSignInAnswer';
import { RESEND_AFTER, useCountdown } from './resendCountdown';

/**
 * The second step of a sign-in, closed with the attempt that it belongs to. The time until a code can be asked for
 * again runs on while it is closed.
 */
export const useTwoFactorModalState = ({ isRunning }: Pick<SignInAttempt, 'isRunning'>) => {
  const [isOpen, setIsOpen] = useState(false);
  if (isOpen && !isRunning) setIsOpen(false);
  const [{ value, token }, setStep] = useState<SecondStep>({ value: TwoFactorAuthType.Off, token: '' });
  const { countdownTimer, setCountdownTimer, setIsCountdownRunning } = useCountdown({
    initialCountdown: RESEND_AFTER,
  });

  return {
    openSecondStep: (step: SecondStep) => {
      setStep(step);
      setIsOpen(true);
      setIsCountdownRunning(true);
    },
    closeSecondStep: () => setIsOpen(false),
    /** For the modal. */
    twoFactorState: {
      visible: isOpen,
      twoFactorAuthenticationValue: value,
      twoFactorAuthenticationToken: token,
      resendCountdownTimer: countdownTimer,
      onResendPressCallback: () => {
        setCountdownTimer(RESEND_AFTER);
        setIsCountdownRunning(true);
      },
    },
  };
};
