/**
 * Lists the labels of the channels that a user has verified. Facebook and Google count only where
 * that login is enabled, and Google is read from the `gmail` mark. The filter asks for exactly
 * `true`, so false, null and undefined all drop out, and the order of the entries is fixed.
 */
type Verifications = {
  phoneNumber?: boolean | null;
  email?: boolean | null;
  facebook?: boolean | null;
  gmail?: boolean | null;
};

export type VerificationFlags = { isFacebookLoginEnabled: boolean; isGoogleLoginEnabled: boolean };

export type UserVerification = { labelKey: string; verified: true };

/** The ways in which somebody proved to be reachable. */
export const getUserVerifications = (
  verifications: Verifications | null | undefined,
  { isFacebookLoginEnabled, isGoogleLoginEnabled }: VerificationFlags,
): UserVerification[] =>
  [
    { labelKey: 'common:phone', verified: verifications?.phoneNumber },
    { labelKey: 'common:email', verified: verifications?.email },
    { labelKey: 'common:facebook', verified: isFacebookLoginEnabled && verifications?.facebook },
    { labelKey: 'common:google', verified: isGoogleLoginEnabled && verifications?.gmail },
  ].filter((entry): entry is UserVerification => entry.verified === true);
