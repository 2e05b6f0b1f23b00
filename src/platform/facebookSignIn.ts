import type { SocialSignIn } from './SocialSignIn';

const loadKit = () => import('react-native-fbsdk-next');
type Kit = Awaited<ReturnType<typeof loadKit>>;
type Profile = { first_name?: string; last_name?: string; email?: string };

const readProfile = ({ GraphRequest, GraphRequestManager }: Kit, accessToken: string) =>
  new Promise<Profile | undefined>((resolve, reject) => {
    const parameters = { fields: { string: 'email,first_name,last_name' } };
    const request = new GraphRequest('/me', { accessToken, parameters }, (error, profile) =>
      error ? reject(error) : resolve(profile),
    );
    new GraphRequestManager().addRequest(request).start();
  });

const readAccount = async (kit: Kit) => {
  const accessToken = (await kit.AccessToken.getCurrentAccessToken())?.accessToken;
  if (!accessToken) return undefined;
  const profile = await readProfile(kit, accessToken);
  if (!profile) return undefined;
  return {
    firstName: profile.first_name,
    lastName: profile.last_name,
    email: profile.email,
    accessToken,
  };
};

export const facebookSignIn: SocialSignIn = async () => {
  const kit = await loadKit();
  // The native build leaves its start to us, so that it tells its makers nothing before.
  kit.Settings.initializeSDK();
  kit.LoginManager.logOut();
  kit.LoginManager.setLoginBehavior('web_only');
  const { isCancelled } = await kit.LoginManager.logInWithPermissions(['public_profile', 'email']);
  if (isCancelled) return 'cancelled';
  try {
    return await readAccount(kit);
  } finally {
    // The kit keeps its token in a plain file, where it would outlive the user's sign-out.
    kit.LoginManager.logOut();
  }
};
