import { keyValueStore } from '@/platform/keyValueStore';

type Credential = { fullName?: { givenName?: string | null; familyName?: string | null } | null };

const APPLE_SIGN_IN_FIRST_NAME = 'appleSignInFirstName';
const APPLE_SIGN_IN_LAST_NAME = 'appleSignInLastName';

const readStored = async () => ({
  firstName: await keyValueStore.getItem(APPLE_SIGN_IN_FIRST_NAME),
  lastName: await keyValueStore.getItem(APPLE_SIGN_IN_LAST_NAME),
});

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

export const clearAppleUserName = async () => {
  const { firstName, lastName } = await readStored();
  if (!firstName || !lastName) return;
  await keyValueStore.removeItem(APPLE_SIGN_IN_FIRST_NAME);
  await keyValueStore.removeItem(APPLE_SIGN_IN_LAST_NAME);
};
