export type SocialAccount = { firstName?: string; lastName?: string; email?: string; accessToken: string };

/**
 * Lets a person choose one of their accounts at a provider, anew each time. Gives "cancelled" when they
 * changed their mind, and nothing when the provider names no account. Rejects when it fails.
 */
export type SocialSignIn = () => Promise<SocialAccount | 'cancelled' | undefined>;
