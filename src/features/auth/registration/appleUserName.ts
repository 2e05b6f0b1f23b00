import { keyValueStore } from '@/platform/keyValueStore';

export const APPLE_SIGN_IN_FIRST_NAME = 'appleSignInFirstName';
export const APPLE_SIGN_IN_LAST_NAME = 'appleSignInLastName';

export const readStored = async () => ({
  firstName: await keyValueStore.getItem(APPLE_SIGN_IN_FIRST_NAME),
  lastName: await keyValueStore.getItem(APPLE_SIGN_IN_LAST_NAME),
});

export const clearAppleUserName = async () => {
  const { firstName, lastName } = await readStored();
  if (!firstName || !lastName) return;
  await keyValueStore.removeItem(APPLE_SIGN_IN_FIRST_NAME);
  await keyValueStore.removeItem(APPLE_SIGN_IN_LAST_NAME);
};
