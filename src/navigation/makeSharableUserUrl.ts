import type { PublicUser } from '@/shared-common/urls/userHandle';
import { routing } from '@/sites';
import { getFullUrlForRoute } from './getFullUrlForRoute';

/** The address of a user's public page; nothing for a record that names nobody. */
export const makeSharableUserUrl = (user?: PublicUser | null): string | null =>
  user && typeof user === 'object' && Object.keys(user).length
    ? getFullUrlForRoute(routing.user(user))
    : null;
