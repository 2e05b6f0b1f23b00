import type { AuthToken } from '@/services/session/MobileAuthTokenStorage';
import { TwoFactorAuthType } from '@/shared-common/enums/TwoFactorAuthType';

type Token = { token?: string | null } | null;

/** What the server gives to who has proved who they are. */
type SignInAnswer = {
  accessToken?: Token;
  refreshToken?: Token;
  twoFAFlow?: string | null;
  twoFAVerificationToken?: string | null;
};

export type SecondStep = { value: TwoFactorAuthType; token: string };

const secondSteps: (string | null | undefined)[] = [TwoFactorAuthType.Sms, TwoFactorAuthType.Email];

export const readTokenPair = ({ accessToken, refreshToken }: SignInAnswer): AuthToken | undefined => {
  const token = accessToken?.token;
  const next = refreshToken?.token;
  return token && next ? { token, refreshToken: next } : undefined;
};

/** The second step that the account asks for, if it does. */
export const readSecondStep = ({
  twoFAFlow,
  twoFAVerificationToken,
}: SignInAnswer): SecondStep | undefined =>
  twoFAVerificationToken && secondSteps.includes(twoFAFlow)
    ? { value: twoFAFlow as TwoFactorAuthType, token: twoFAVerificationToken } // one of the list above
    : undefined;
