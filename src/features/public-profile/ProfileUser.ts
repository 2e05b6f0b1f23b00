/*
 * The user shape the profile's components share: the query's fragment as wrapped by FormattedUser.
 */
import type { FormattedUser } from '@/shared-frontend/users/useSharedFormattedUsers';
import type { UserDetailsFragment } from './userProfile.generated';

export type ProfileUser = FormattedUser<UserDetailsFragment>;
