import { makeUserHandle, type PublicUser } from '@/shared-common/urls/userHandle';

/** A seller's public name, or nothing for a record that lacks what names are made of. */
export const getPublicName = (user?: PublicUser | null): string =>
  user?.generalInformations ? makeUserHandle(user) : '';
