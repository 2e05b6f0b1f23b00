import { useRef } from 'react';
import { isRefusal, isRefusedWith } from '@/services/graphql/serverErrors';

const REFUSALS = [
  'user.otpCodeInvalid',
  'user.invalid2FAToken',
  'twoFA.notExists',
  'user.invalidRegistrationToken',
  'user.withEmailExists',
];

/**
 * A code serves once, and so does what it gives for a registration. One whose check got no answer may be used up, and is refused then though it was right.
 * Call it before a check: it gives what tells, of the check's failure, whether only another code helps.
 */
export const useSpentCode = () => {
  const unheard = useRef<string>(undefined);
  return (code: string) => {
    const isRepeated = unheard.current === code;
    unheard.current = code;
    return (failure: unknown) => {
      if (!isRefusal(failure)) return false;
      unheard.current = undefined;
      return isRepeated && REFUSALS.some((key) => isRefusedWith(failure, key));
    };
  };
};
