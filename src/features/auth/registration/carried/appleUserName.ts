import { keyValueStore } from '@/platform/keyValueStore';
import { APPLE_SIGN_IN_FIRST_NAME, APPLE_SIGN_IN_LAST_NAME, readStored } from '../appleUserName';

type Credential = { fullName?: { givenName?: string | null; familyName?: string | null } | null };

/** Apple tells the name at the first sign-in only: it is kept until the account is registered. */
export const saveAppleUserName = async ({ fullName }: Credential) => {
  if (!fullName?.givenName || !fullName.familyName) return;
  await keyValueStore.setItem(APPLE_SIGN_IN_FIRST_NAME, fullName.givenName);
  await keyValueStore.setItem(APPLE_SIGN_IN_LAST_NAME, fullName.familyName);
};

export const getAppleUserName = async ({ fullName }: Credential) => {
  const stored = await readStored();
  return {
    firstName: fullName?.givenName || stored.firstName || '',
    lastName: fullName?.familyName || stored.lastName || '',
  };
};
