import type { SocialSignIn } from './SocialSignIn';

type User = { givenName: string | null; familyName: string | null; email: string };
type Answer = { type: 'success'; data: { user?: User } } | { type: 'cancelled'; data: null };
type Settings = { webClientId: string; iosClientId: string };

const loadKit = async (readSettings: () => Settings) => {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure(readSettings());
  return GoogleSignin;
};

/** The settings are read once, at the first sign-in. */
export const googleSignIn = (readSettings: () => Settings): SocialSignIn => {
  let kit: ReturnType<typeof loadKit> | undefined;
  return async () => {
    kit ??= loadKit(readSettings);
    const google = await kit;
    // Else the account of whoever used the phone before is taken without asking.
    await google.signOut();
    // The package types its browser version, which only throws, otherwise.
    const answer = (await google.signIn()) as unknown as Answer | undefined;
    if (answer?.type === 'cancelled') return 'cancelled';
    const user = answer?.data?.user;
    if (!user) return undefined;
    const { accessToken } = await google.getTokens();
    if (!accessToken) return undefined;
    return {
      firstName: user.givenName ?? undefined,
      lastName: user.familyName ?? undefined,
      email: user.email,
      accessToken,
    };
  };
};
